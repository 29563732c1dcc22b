/*
 * Presses, holds and releases dashboard buttons and toggles built from JSON, and checks their
 * overlay, scale, click handlers and help. The constructor makes one button with a help child;
 * Press, Release and Tap then act on it and let frames pass. State carries over from step to step
 * within a test, so the order of presses and releases matters.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform.Utility;
using Client.UiExtensions;
using EngineWidgets;
using GameEngine;
using Tech.Flow;
using Xunit;

namespace Tests.Widgets;

public sealed class ButtonTests : WidgetTest
{
    private readonly SceneObject _thing;

    public ButtonTests() => _thing = Make("""
        { "name": "Button", "components": [
            { "type": "UiImage", "color": "#FFFFFF" },
            { "type": "TeacherDashboardButton", "shouldAnimate": true, "helpSceneObject": "@Help", "msToAutoFade": 1000 } ],
          "children": [ { "name": "Help", "components": [ { "type": "UiImage", "takesPointer": false } ] } ] }
        """);

    private TeacherDashboardButton Button => _thing.Get<TeacherDashboardButton>()!;

    private SceneObject Help => _thing.Find("Help")!;

    /// <summary>
    /// The overlay object is not in the JSON, so the button has to create it. Its alpha counts only
    /// while the image is enabled; otherwise the darkness is 0.
    /// </summary>
    private float Darkness => _thing.Find("DownState(Clone)")!.Get<UiImage>() is { Enabled: true } overlay ? overlay.Material!.Color.A : 0;

    [Fact]
    public void AButtonLooksAsItIs()
    {
        Assert.Equal(0, Darkness);
        Press(_thing, 8);
        Assert.Equal(0.1f, Darkness);
        Assert.Equal(0.99f, _thing.Transform.LocalScale.X);
        Release(5);
        // On release the scale swings beyond 1 before it settles there.
        Assert.True(_thing.Transform.LocalScale.X > 1);
        Release(10);
        Assert.Equal(0, Darkness);
        Assert.Equal(1, _thing.Transform.LocalScale.X);
        Button.Interactable = false;
        Assert.Equal(0.4f, Darkness);
        Press(_thing);
        // A press on a disabled button must not replace the darker overlay of 0.4 by the 0.1 of a
        // press.
        Assert.Equal(0.4f, Darkness);
        Release();
        Button.Interactable = true;
        Button.DisableDownStateImage = true;
        Press(_thing);
        Assert.Equal(0, Darkness);
    }

    [Fact]
    public void AButtonThatIsHiddenWhilePressedComesBackAsNew()
    {
        Press(_thing, 5);
        _thing.Active = false;
        Frames(2);
        _thing.Active = true;
        Assert.Equal(0, Darkness);
        Assert.Equal(1, _thing.Transform.LocalScale.X);
        // Far longer than a long press needs. The pointer is still down, but hiding the button has
        // ended the press.
        Frames(90);
        Assert.False(Help.Active);
        Release();
    }

    [Fact]
    public void AHandlerHoldsTheButtonUntilItIsDone()
    {
        var clicks = 0;
        var running = new List<Transient>();
        Button.OnClick += () => clicks++;
        Tap(_thing);
        Assert.Equal(1, clicks);
        // This handler receives a transient and keeps it without ending it, so the button stays
        // blocked.
        Button.OnClickT += running.Add;
        Tap(_thing);
        Tap(_thing);
        // Neither tap raises OnClick now that OnClickT has a handler, and the second tap finds the
        // button disabled, hence the single transient below.
        Assert.Equal(1, clicks);
        Assert.False(Button.Interactable);
        running.Single().Delete();
        Assert.True(Button.Interactable);

        Button.ClearOnClickEvents();
        Button.OnClickT += static _ => throw new InvalidOperationException("broken");
        Tap(_thing);
        Assert.Single(TakeErrors());
        // A handler that throws must not leave the button blocked.
        Assert.True(Button.Interactable);
    }

    [Fact]
    public void HelpComesWithALongPressAndGoesByItself()
    {
        Press(_thing, 50);
        Release(2);
        // The time of the first press does not count for the second.
        Press(_thing, 50);
        // Help needs more than 50 frames of holding. If the two presses were added up, it would
        // show already.
        Assert.False(Help.Active);
        Frames(15);
        Assert.True(Help.Active);
        Frames(10);
        Assert.Equal(1, Help.Transform.LocalScale.X);
        Release();
        Assert.False(Help.Active);

        // The other pointer button shows the help without a long press, and it fades by itself
        // while still held.
        Press(_thing, button: 1);
        Assert.True(Help.Active);
        Frames(90);
        Assert.False(Help.Active);
        Release(button: 1);
    }

    [Fact]
    public void EveryPressFlipsAToggle()
    {
        var thing = Make("""
            { "name": "Toggle", "components": [
                { "type": "UiImage" },
                { "type": "TeacherDashboardToggle", "toggleState": true,
                  "switchableGraphics": [ { "graphic": "@", "onColour": "DarkYellow", "offColour": "LightGrey" } ] } ] }
            """);
        var colour = () => thing.Get<UiImage>()!.Color;
        Assert.Equal(TeacherPlatformColours.Text.DarkYellow, colour());
        Tap(thing);
        Assert.Equal(TeacherPlatformColours.Text.LightGrey, colour());
        Press(thing, button: 1);
        // The state goes from true to false by the tap and back to true by this press, so both
        // pointer buttons flip it.
        Release(button: 1);
        Assert.True(thing.Get<TeacherDashboardToggle>()!.ToggleState);
    }
}
