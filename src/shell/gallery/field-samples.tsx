/*
 * Puts the text inputs, checkboxes and sliders on one page in their different states, followed by
 * a small form with validation. The two text fields are controlled by state in `Fields`, while the
 * form keeps its value in react-hook-form. Nothing is saved: the submit and slider handlers are
 * empty.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Button } from '@/kit/button';
import { Checkbox } from '@/kit/checkbox';
import { Form, FormControl, FormDescription, FormField, FormItem, FormLabel, FormMessage } from '@/kit/form';
import { Input } from '@/kit/input';
import { Label } from '@/kit/label';
import { SliderWithInput } from '@/kit/slider-with-input';
import { TextInput } from '@/kit/text-input';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';

/**
 * `handleSubmit` runs the rules first and calls the empty callback only when they pass. With a
 * minimum of 4, "Ann" has 3 characters and brings up the message, while "Anna" passes. An empty
 * field passes too, since `minLength` skips empty values and there is no `required` rule.
 */
const SampleForm = () => {
  // The default gives `name` a defined value on the first render, so the input is controlled from
  // the start.
  const form = useForm({ defaultValues: { name: '' } });
  return (
    <Form {...form}>
      <form onSubmit={form.handleSubmit(() => {})} className="flex flex-col gap-4">
        <FormField
          control={form.control}
          name="name"
          rules={{ minLength: { value: 4, message: 'At least 4 characters' } }}
          render={({ field }) => (
            <FormItem>
              <FormLabel>Name</FormLabel>
              <FormControl>
                <Input placeholder="Your name" {...field} />
              </FormControl>
              <FormDescription>Others see it in chat.</FormDescription>
              <FormMessage />
            </FormItem>
          )}
        />
        <Button type="submit" data-testid="submit">
          Save
        </Button>
      </form>
    </Form>
  );
};

/**
 * The sliders cover three ranges: an ordinary one from 1 to 10 that starts at 4, one from 0 to 0
 * that leaves nothing to choose, and one up to 250,000 whose wide numbers go with the `above`
 * layout. The "Some" checkbox gets a fixed `checked` value and no handler, so this page never
 * changes it.
 */
export const Fields = () => {
  // Starts at 7 of the 16 characters allowed, which leaves room to type up to the limit.
  const [name, setName] = useState('Lantern');
  // The line break makes the textarea start with two lines of text.
  const [story, setStory] = useState('A story that\ngrows.');
  return (
    <div className="flex max-w-md flex-col gap-5">
      <TextInput
        aria-label="Limited"
        maxLength={16}
        value={name}
        onChange={(event) => setName(event.target.value)}
      />
      <TextareaAutoSize
        aria-label="Story"
        maxLength={200}
        value={story}
        onChange={(event) => setStory(event.target.value)}
      />
      <Input disabled aria-label="Disabled" placeholder="Disabled" />
      <div className="flex items-center gap-2">
        <Checkbox id="agree" defaultChecked />
        <Label htmlFor="agree">Checked</Label>
        <Checkbox id="some" checked="indeterminate" />
        <Label htmlFor="some">Some</Label>
        <Checkbox id="none" disabled />
        <Label htmlFor="none">Disabled</Label>
      </div>
      <SliderWithInput aria-label="Count" min={1} max={10} onValueChange={() => {}} defaultValue={4} />
      <SliderWithInput aria-label="Count" min={0} max={0} onValueChange={() => {}} />
      <SliderWithInput
        aria-label="Count"
        min={1}
        max={250_000}
        limitsLayout="above"
        onValueChange={() => {}}
      />
      <SampleForm />
    </div>
  );
};
