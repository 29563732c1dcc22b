/*
 * Checks how GUI controls that are issued anew by code in each pass share the pointer and the
 * keyboard with the rest of the engine. The Menu component runs whatever delegate a test puts into
 * Content, so a test can change or remove controls between frames. Input is queued through
 * InputFeed and takes effect in the following Step calls, after which the tests look at click
 * results, Gui.HoldsPointer or the polled keyboard.
 */
using System;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class GuiTests : EngineTest
{
    private static readonly Rect Area = new(0, 0, 200, 50);

    /// <summary>The middle of the area for the pointer, whose y is counted from the bottom of the window.</summary>
    private static readonly Vector2 InsideArea = new(100, 784 - 25);

    private readonly InterfaceRig _rig;
    private readonly Menu _menu;

    public GuiTests()
    {
        _rig = new InterfaceRig(Host);
        _menu = new SceneObject("menu").Add<Menu>();
    }

    [Fact]
    public void GuiPressGoesOnlyToTheFirstControlAtItsPosition()
    {
        var clicks = "";
        // This listener fills the canvas below the buttons and shows which presses the GUI lets
        // through.
        _rig.AddListener("game", 0, 0, 1152, 784);
        _menu.Content = () =>
        {
            if (Gui.Button(Area, "first"))
                clicks += "first ";
            if (Gui.Button(Area, "second"))
                clicks += "second ";
        };
        Step();
        InputFeed.Tap(InsideArea);
        Step(3);
        Assert.Equal("first ", clicks);
        // The element below still learns that the pointer came over it, but gets no down, up or
        // click.
        Assert.Equal("game.enter", _rig.TakeEvents());
        // The area covers x 0 to 200 and, counted from the bottom, y 734 to 784, so this point
        // lies outside both buttons.
        InputFeed.Tap(new Vector2(600, 300));
        Step(3);
        Assert.Equal("first ", clicks);
        Assert.Equal("game.down game.up game.click", _rig.TakeEvents());
    }

    [Fact]
    public void GuiReleasesThePointerAfterItsControlHasDisappeared()
    {
        _menu.Content = static () => Gui.Button(Area, "close");
        Step();
        InputFeed.Move(InsideArea);
        InputFeed.Press();
        Step();
        // The button goes away while it is pressed. The GUI keeps the pointer until the release,
        // so the rest of that press does not reach what lies below.
        _menu.Content = static () => { };
        Step();
        Assert.True(Gui.HoldsPointer);
        InputFeed.Release();
        Step();
        Assert.False(Gui.HoldsPointer);
    }

    [Fact]
    public void GuiTextFieldConsumesKeysWhileItIsShown()
    {
        var text = "a";
        // The field keeps no text for the caller: the returned value must be stored and passed in
        // again in the next pass.
        _menu.Content = () => text = Gui.TextField(Area, text);
        Step();
        InputFeed.Tap(InsideArea);
        Step(2);
        InputFeed.Type("bc");
        InputFeed.Key(Key.Backspace);
        Step();
        // "a" becomes "abc" by typing, and Backspace takes the "c". The field has used that key,
        // so polling does not see it.
        Assert.Equal("ab", text);
        Assert.False(Keyboard.WentDown(Key.Backspace));
        _menu.Content = static () => { };
        // One frame without the field has to pass before its hold on the keys ends.
        Step();
        InputFeed.Key(Key.Backspace);
        Step();
        Assert.True(Keyboard.WentDown(Key.Backspace));
    }

    [Fact]
    public void GuiTextFieldOfADestroyedComponentConsumesNoKeys()
    {
        _menu.Content = static () => Gui.TextField(Area, "");
        Step();
        InputFeed.Tap(InsideArea);
        Step(2);
        // The component goes while its field has the focus, so no later pass can show the field
        // again.
        _menu.Destroy();
        // While keys are being handled, the GUI finds that its last component is gone.
        InputFeed.Type("a");
        Step(2);
        Assert.False(GuiModule.Current.ConsumedKeys);
    }

    [Fact]
    public void GuiContentMayChangeBetweenLayoutAndRepaint()
    {
        // Starts with a value other than the default, so the assertion can tell that Reserve was
        // reached and returned an empty rectangle.
        var reserved = new Rect(1, 1, 1, 1);
        _menu.Content = () =>
        {
            Gui.Label("always");
            if (Gui.Event.Type == GuiEventType.Repaint)
                reserved = Gui.Reserve(new Vector2(50, 20));
        };
        Step();
        Assert.Equal(default, reserved);
    }

    private sealed class Menu : ScriptComponent
    {
        public Action Content { get; set; } = static () => { };

        /// <summary>
        /// Runs more than once in a frame, at least for layout and for repaint, so the content must
        /// tolerate repeated calls.
        /// </summary>
        protected override void PaintGui() => Content();
    }
}
