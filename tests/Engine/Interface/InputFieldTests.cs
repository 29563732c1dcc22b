/*
 * Checks the editing, focus, selection and display of a text input field by feeding it keys, typed
 * text, composition and pointer input. AddField builds a field on the canvas of the rig, and
 * PressKeys turns a short script of key names and quoted texts into input with frames in between.
 * A field must have the focus before it accepts typing, which a test gives it by Activate or by a
 * tap. Some tests add strings to the event list of the rig and compare their order through
 * TakeEvents.
 */
using System;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class InputFieldTests : EngineTest
{
    private readonly InterfaceRig _rig;

    public InputFieldTests() => _rig = new InterfaceRig(Host);

    /// <summary>
    /// Each row holds the starting text, the key script and the expected text with "|" at the
    /// caret. For "one two  three", Control+Left from the end stops before "three", where x is
    /// typed. Control+Right from the start then stops at index 4, and Delete removes the "t" there,
    /// which gives "one |wo  xthree".
    /// </summary>
    [Theory]
    // All text is selected at first, and typing replaces the selection.
    [InlineData("abc", "'x'", "x|")]
    [InlineData("abc", "End 'd'", "abcd|")]
    [InlineData("abc", "Left 'x'", "x|abc")]
    [InlineData("abc", "Right Left Left 'x'", "ax|bc")]
    [InlineData("abc", "Home Delete End Backspace", "b|")]
    [InlineData("abc", "End Shift+Left Shift+Left 'x'", "ax|")]
    [InlineData("one two  three", "End Control+Left 'x' Home Control+Right Delete", "one |wo  xthree")]
    [InlineData("one two", "End Control+Backspace", "one |")]
    [InlineData("abc", "Control+C End Control+V Control+V", "abcabcabc|")]
    [InlineData("abc", "Home Shift+Right Control+X End Control+V", "bca|")]
    [InlineData("", "'a\tb\n'", "ab|")]
    // A character outside the basic multilingual plane, a combining accent, and Thai marks above a letter.
    [InlineData("", "'a😀b' Left Left 'x' Delete", "ax|b")]
    [InlineData("", "'e\u0301b' Left Left 'x'", "x|e\u0301b")]
    [InlineData("", "'\u0E17\u0E35\u0E48' Backspace", "\u0E17\u0E35|")]
    [InlineData("", "'你好' Left '们'", "你们|好")]
    public void InputFieldIsEditedByKeys(string text, string keys, string expected)
    {
        var field = AddField("field", 100);
        field.Text = text;
        field.Activate();
        PressKeys(keys);
        // The caret counts UTF-16 units, so it can serve directly as an index into the string.
        // Text "axbc" with caret 2 becomes "ax|bc".
        Assert.Equal(expected, field.Text.Insert(field.ShownCaret, "|"));
        AllowMissingCharacters();
    }

    [Fact]
    public void InputFieldHandlesFastKeysInTheirOrder()
    {
        var field = AddField("field", 100);
        field.Text = "abc";
        Step();

        // A click and a key come in the same slow frame. The system sends no text for that key, because the field did not have the focus yet.
        // Later, Control is released in the frame in which A is pressed.
        InputFeed.Tap(new Vector2(240, 120));
        // The key event carries its own text "d", which the field can use once the tap has given
        // it the focus. The tap lies to the right of "abc", so the letter is appended.
        InputModule.Current.Add(new InputEvent(InputKind.KeyDown, Key: Key.D, Text: "d"));
        Step(3);
        Assert.Equal("abcd", field.Text);
        InputModule.Current.Add(new InputEvent(InputKind.KeyDown, Key: Key.LeftControl));
        Step();
        // A goes down before Control goes up, so the pair must count as Control+A although Control
        // is no longer held at the end of the frame. Backspace then empties the field only if all
        // was selected.
        InputModule.Current.Add(new InputEvent(InputKind.KeyDown, Key: Key.A));
        InputModule.Current.Add(new InputEvent(InputKind.KeyUp, Key: Key.LeftControl));
        Step();
        InputFeed.Key(Key.Backspace);
        Step();
        Assert.Equal("", field.Text);
    }

    /// <summary>
    /// A limit of 0 means no limit. The limit counts UTF-16 units: "a" and one emoji make 3, so the
    /// second emoji no longer fits. Refused characters take up no room, which is why "1a2 3456"
    /// still yields four digits.
    /// </summary>
    [Theory]
    [InlineData(UiContentKind.Digits, 4, "1a2 3456", "1234")]
    [InlineData(UiContentKind.Email, 0, "a b@c", "ab@c")]
    [InlineData(UiContentKind.Text, 3, "a😀😀", "a😀")]
    public void InputFieldAcceptsOnlyCharactersOfItsContentKindUpToItsLimit(UiContentKind kind, int limit, string typed, string expected)
    {
        var field = AddField("field", 100);
        field.ContentKind = kind;
        field.CharacterLimit = limit;
        field.Activate();
        InputFeed.Type(typed);
        Step();
        Assert.Equal(expected, field.Text);
        AllowMissingCharacters();
    }

    [Fact]
    public void InputFieldShowsDotsInsteadOfAPassword()
    {
        var field = AddField("field", 100);
        field.ContentKind = UiContentKind.Password;
        field.Text = "a b";
        // The space gets a dot as well, so the label has as many dots as the text has characters.
        Assert.Equal("•••", field.Label!.Text);
    }

    [Fact]
    public void InputFieldValidatorChangesAndRefusesCharacters()
    {
        var field = AddField("field", 100);
        // Gets the position and the letter, and returns the letter to insert, or '\0' to refuse
        // it. From "a b", the "a" at position 0 becomes "A", the space is dropped and "b" stays.
        field.Validator = static (_, position, letter) => (position, letter) switch
        {
            (_, ' ') => '\0',
            (0, _) => char.ToUpperInvariant(letter),
            _ => letter,
        };
        field.Activate();
        InputFeed.Type("a b");
        PressKeys("Shift+Home");
        // All text is selected here. A refused character must leave the selection in place instead
        // of deleting it.
        InputFeed.Type(" ");
        Step();
        Assert.Equal("Ab", field.Text);
    }

    [Fact]
    public void InputFieldReportsEachChangeOnceAndLetsHandlersCorrectTheText()
    {
        var field = AddField("field", 100);
        // The recorder is added before the correcting handler, so it notes "a1bc" before the
        // correction raises Changed again with "abc". In the other order the two entries would be
        // swapped.
        field.Changed += text => _rig.Events.Add(text);
        field.Changed += text => field.Text = text.Replace("1", "");
        field.Text = "abc";
        // Assigning an equal text raises no event, which also keeps the correcting handler from
        // calling itself without end.
        field.Text = "abc";
        Assert.Equal("abc", _rig.TakeEvents());
        field.Activate();
        // The caret stays behind the "a" when the handler removes the "1", so the "x" goes to
        // index 1.
        PressKeys("Home Right '1' 'x'");
        Assert.Equal("axbc", field.Text);
        Assert.Equal("a1bc abc axbc", _rig.TakeEvents());
    }

    [Fact]
    public void DestroyedInputFieldCanStillBeWrittenTo()
    {
        var field = AddField("field", 100);
        field.Text = "a";
        // Other code may still hold the field after its object is gone, so setting the text must
        // not fail.
        field.SceneObject.Destroy();
        field.Text = "b";
        Assert.Equal("b", field.Text);
    }

    [Fact]
    public void InputFieldLosesTheFocusOnReturnAndStaysSelected()
    {
        var field = AddField("field", 100);
        field.GainedFocus += () => _rig.Events.Add("gained");
        field.LostFocus += () => _rig.Events.Add("lost");
        Step();
        _rig.Tap(150, 120);
        Assert.True(field.Focused);
        InputFeed.Type("hi");
        // Text and Return arrive in one frame. Return ends the editing, but the dispatcher keeps
        // the object selected.
        InputFeed.Key(Key.Return);
        Step();
        Assert.Equal("gained lost", _rig.TakeEvents());
        Assert.Same(field.SceneObject, _rig.Dispatcher.Selected);
        // The key can still be polled in the same frame.
        Assert.True(Keyboard.WentDown(Key.Return));
    }

    [Fact]
    public void InputFieldLosesFocusToOthersAndWhenItIsHidden()
    {
        var field = AddField("field", 100);
        var other = AddField("other", 300);
        field.GainedFocus += () => _rig.Events.Add("gained");
        field.LostFocus += () => _rig.Events.Add("lost");
        Step();
        _rig.Tap(150, 120);
        // The first field covers x 100 to 250 and the second x 300 to 450, so this tap moves the
        // focus from one to the other. The later tap at (10, 10) hits neither.
        _rig.Tap(350, 120);
        Assert.Equal("gained lost", _rig.TakeEvents());
        Assert.True(other.Focused);
        _rig.Tap(10, 10);
        Assert.False(other.Focused);
        field.Activate();
        // Deactivating the object ends the focus at once, without waiting for a frame, and text
        // typed afterwards is not taken.
        field.SceneObject.Active = false;
        Assert.False(field.Focused);
        InputFeed.Type("lost");
        Step();
        Assert.Equal("", field.Text);
    }

    [Fact]
    public void InputFieldThatIsNotInteractableGetsNoFocusFromATap()
    {
        var field = AddField("field", 100);
        field.Interactable = false;
        Step();
        _rig.Tap(150, 120);
        Assert.False(field.Focused);
    }

    [Fact]
    public void InputFieldPlacesTheCaretAndSelectsTextByPointer()
    {
        var field = AddField("field", 100, width: 200);
        // The narrow and the wide letters make the text far longer than the field, so that it has
        // to scroll.
        field.Text = "iiiiiiiiii WWWWWWWWWWWWWWWWWWWWWWWWWWWWWWWW";
        Step();
        // The text begins 12 units from the left edge.
        _rig.Tap(113, 120);
        Assert.Equal(0, field.ShownCaret);
        // Moves the view to the end of the text, so the same field positions now belong to other
        // characters.
        PressKeys("End");
        Step();
        // Now the end of the text is in view.
        _rig.Tap(285, 120);
        Assert.Equal(field.Text.Length, field.ShownCaret);
        // Replacing n selected characters with "!" changes the length by 1 - n, so a shorter text
        // shows that at least two were selected.
        var length = field.Text.Length;
        // Drags from the end of the text to the left, beyond its visible start at about x 112.
        // Only letters in view and those scrolled to are selected, so the beginning of the text
        // survives.
        InputFeed.Drag(new Vector2(287, 120), new Vector2(105, 120), steps: 3);
        Step(6);
        InputFeed.Type("!");
        Step();
        Assert.StartsWith("iiiiiiiiii W", field.Text, StringComparison.Ordinal);
        Assert.EndsWith("W!", field.Text, StringComparison.Ordinal);
        Assert.True(field.Text.Length < length, "The drag selected nothing.");
    }

    [Fact]
    public void InputFieldScrollsToBothEndsOfAHebrewText()
    {
        var field = AddField("field", 100, width: 200);
        // Hebrew runs from right to left, so the end of the text, index 40, is at the left edge
        // and its start, index 0, at the right.
        field.Text = new string('א', 40);
        field.Activate();
        Step();
        _rig.Tap(113, 120);
        Assert.Equal(40, field.ShownCaret);
        // Brings the start of the text into view before the right edge is tapped.
        PressKeys("Home");
        Step();
        _rig.Tap(287, 120);
        Assert.Equal(0, field.ShownCaret);
        AllowMissingCharacters();
    }

    [Fact]
    public void InputFieldCanBeNarrowerThanItsMargins()
    {
        // The margin before the text is already 12 units, so no room is left to show any text.
        // Editing must work all the same.
        var field = AddField("field", 100, width: 10);
        field.Text = "abc";
        field.Activate();
        PressKeys("End 'd'");
        Assert.Equal("abcd", field.Text);
    }

    [Fact]
    public void InputFieldWritesIntoItsOwnTextAndNotIntoThatOfAButton()
    {
        var field = AddField("field", 100);
        // The label of this button is the first text below the field, so simply taking the first
        // one found would be wrong.
        var button = _rig.Add<UiImage>("button", 0, 0, 20, 20, field.Transform);
        button.SceneObject.Add<UiButton>();
        var other = _rig.Add<UiText>("label", 0, 0, 20, 20, button.Transform);
        var hint = _rig.Add<UiText>("hint", 0, 0, 100, 40, field.Transform);
        // The right text sits one level deeper, inside an image without a button, so the search
        // must go below the direct children.
        var area = _rig.Add<UiImage>("area", 0, 0, 100, 40, field.Transform);
        var text = _rig.Add<UiText>("text", 0, 0, 100, 40, area.Transform);
        // Set before the text is written, so that the hint is not taken for the field's own text.
        field.Placeholder = hint;
        field.Text = "<b>me";
        Assert.Equal("<b>me", text.Text);
        Assert.Equal("", other.Text);
        Assert.Equal("", hint.Text);
    }

    [Fact]
    public void InputFieldShowsItsPlaceholderWhileItIsEmpty()
    {
        var field = AddField("field", 100);
        field.Placeholder = _rig.Add<UiText>("hint", 0, 0, 100, 40, field.Transform);
        // A text is set first, so that the second assignment is a real change from filled to
        // empty.
        field.Text = "a";
        Assert.False(field.Placeholder.Enabled);
        field.Text = "";
        Assert.True(field.Placeholder.Enabled);
    }

    [Fact]
    public void InputFieldShowsComposedTextBeforeItIsCommitted()
    {
        var field = AddField("field", 100);
        field.Text = "ab";
        field.Activate();
        PressKeys("End Left");
        // The composed "ni" appears in the label at the caret, between "a" and "b", while Text
        // still holds only what was committed.
        InputModule.Current.Add(new InputEvent(InputKind.Composition, Text: "ni"));
        // During a composition, Return must not end the editing, so the field is expected to keep
        // the focus.
        InputFeed.Key(Key.Return);
        Step(2);
        Assert.Equal("ab", field.Text);
        Assert.Equal("anib", field.Label!.Text);
        Assert.True(field.Focused);
        // An empty composition ends the preview, and the chosen character then comes as ordinary
        // typed text.
        InputModule.Current.Add(new InputEvent(InputKind.Composition, Text: ""));
        InputFeed.Type("你");
        Step();
        Assert.Equal("a你b", field.Text);
        Assert.Equal("a你b", field.Label.Text);
        AllowMissingCharacters();
    }

    /// <summary>Accepts the warnings about characters that the built-in font, the only one here, does not have, such as emoji.</summary>
    private void AllowMissingCharacters() => Assert.All(TakeLog(), static warning => Assert.StartsWith("No font has the character", warning));

    /// <summary>
    /// The field spans y 100 to 140, which is why the tests tap at y 120.
    /// </summary>
    private UiInputField AddField(string name, float x, float width = 150) =>
        _rig.Add<UiImage>(name, x, 100, width, 40).SceneObject.Add<UiInputField>();

    /// <summary>Presses keys by name, such as "Control+A", and types a text in quotes.</summary>
    private void PressKeys(string keys)
    {
        // Parts are split at spaces, so a quoted text cannot contain one. Tests that need a space
        // call InputFeed.Type themselves.
        foreach (var part in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // "Control+Left" gives the key Left with LeftControl held. A quoted part is recognised
            // before the names are counted, so a plus sign in it is typed as it is.
            var names = part.Split('+');
            if (part[0] == '\'')
                InputFeed.Type(part.Trim('\''));
            else if (names.Length == 1)
                InputFeed.Key(Enum.Parse<Key>(part));
            else
                InputFeed.Key(Enum.Parse<Key>(names[1]), Enum.Parse<Key>("Left" + names[0]));
            // Lets each part take effect before the next one, so that a key acts on the caret and
            // text left by the one before.
            Step(2);
        }
    }
}
