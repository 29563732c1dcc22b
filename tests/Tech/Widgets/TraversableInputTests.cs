/*
 * Checks that keys move the focus along linked input fields, and that the form slides while a
 * field has the focus. The constructor builds a form where Name leads to Word and Word to Last,
 * and Word also has the Send button. The tests feed keys, run frames, and read the selected
 * object, the clicks or the form's height.
 */
using EngineWidgets;
using GameEngine;
using Xunit;

namespace Tests.Widgets;

public sealed class TraversableInputTests : WidgetTest
{
    private readonly SceneObject _form;

    public TraversableInputTests() => _form = CreateWidget("""
        { "name": "Form", "components": [
            { "type": "UiRect" }, { "type": "InputSlider", "slideOutPosition": [0, 200, 0] } ],
          "children": [
            { "name": "Name", "components": [
                { "type": "UiImage" }, { "type": "UiInputField" },
                { "type": "TraversableInput", "selectOnEnable": true, "nextNode": "@Word", "inputSlider": "@" } ] },
            { "name": "Word", "components": [
                { "type": "UiImage" }, { "type": "UiInputField" },
                { "type": "TraversableInput", "nextNode": "@Last", "finalTeacherPlatformButton": "@Send", "inputSlider": "@" } ] },
            { "name": "Last", "components": [ { "type": "UiInputField" }, { "type": "TraversableInput" } ] },
            { "name": "Send", "components": [ { "type": "UiImage" }, { "type": "TeacherDashboardButton" } ] } ] }
        """);

    /// <summary>
    /// Null when nothing has the focus, as after the form is sent.
    /// </summary>
    private string? Selected => UiDispatcher.Current!.Selected?.Name;

    [Theory]
    [InlineData(Key.Tab)]
    [InlineData(Key.Return)]
    public void TraversableInputsMoveTheFocusByKeysAndSubmitTheFormAtTheEnd(Key next)
    {
        var sent = 0;
        _form.Find("Send")!.Get<TeacherDashboardButton>()!.OnClick += () => sent++;
        Assert.Equal("Name", Selected);
        Assert.True(_form.Find("Name")!.Get<UiInputField>()!.Focused);
        // Name has no final button, so Tab and Return both lead on to Word. On Word, Return clicks
        // Send instead of going to Last, and clears the selection.
        InputFeed.Key(next);
        Frames(2);
        Assert.Equal("Word", Selected);
        Assert.Equal(0, sent);
        InputFeed.Key(Key.Return);
        Frames(2);
        Assert.Null(Selected);
        Assert.Equal(1, sent);
    }

    [Fact]
    public void InputSliderMovesItsPanelWhileAFieldHasTheFocus()
    {
        // Name takes the focus when it is enabled, so the slide starts without input. After these
        // frames the form must be partway, which shows that it doesn't jump.
        Frames(15);
        Assert.InRange(_form.Transform.LocalPosition.Y, 20, 180);
        Frames(30);
        Assert.Equal(200, _form.Transform.LocalPosition.Y);
        // Both fields use the same slider, so the form stays out when the focus passes between
        // them.
        InputFeed.Key(Key.Tab);
        Frames(45);
        Assert.Equal("Word", Selected);
        Assert.Equal(200, _form.Transform.LocalPosition.Y);
        TraversableInput.ClearAnyFocus();
        Frames(45);
        Assert.Equal(0, _form.Transform.LocalPosition.Y);
    }
}
