/*
 * Checks the look, the clicks and the help of the dashboard button, and the toggle that goes with
 * it. The constructor makes one button with a help object, and the properties look its parts up
 * anew at each use. Press leaves the pointer down until Release, so tests can run frames, hide the
 * button or read its state in between.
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

public sealed class TeacherDashboardButtonTests : WidgetTest
{
    private readonly SceneObject _widget;

    public TeacherDashboardButtonTests() => _widget = CreateWidget("""
        { "name": "Button", "components": [
            { "type": "UiImage", "color": "#FFFFFF" },
            { "type": "TeacherDashboardButton", "shouldAnimate": true, "helpSceneObject": "@Help", "msToAutoFade": 1000 } ],
          "children": [ { "name": "Help", "components": [ { "type": "UiImage", "takesPointer": false } ] } ] }
        """);

    private TeacherDashboardButton Button => _widget.Get<TeacherDashboardButton>()!;

    private SceneObject Help => _widget.Find("Help")!;

    /// <summary>
    /// The darkness is the alpha of the material on the overlay. An overlay without an enabled
    /// image counts as 0.
    /// </summary>
    private float Darkness => _widget.Find("DownState(Clone)")!.Get<UiImage>() is { Enabled: true } overlay ? overlay.Material!.Color.A : 0;

    [Fact]
    public void TeacherDashboardButtonShowsWhetherItIsPressedOrDisabled()
    {
        Assert.Equal(0, Darkness);
        Press(_widget, 8);
        Assert.Equal(0.1f, Darkness);
        Assert.Equal(0.99f, _widget.Transform.LocalScale.X);
        Release(5);
        // The button springs back past its normal size before it settles at 1, so the two releases
        // look at different moments of one movement.
        Assert.True(_widget.Transform.LocalScale.X > 1);
        Release(10);
        Assert.Equal(0, Darkness);
        Assert.Equal(1, _widget.Transform.LocalScale.X);
        Button.Interactable = false;
        // The disabled look applies at once, without a frame, and a press does not change it.
        Assert.Equal(0.4f, Darkness);
        Press(_widget);
        Assert.Equal(0.4f, Darkness);
        Release();
        Button.Interactable = true;
        Button.DisableDownStateImage = true;
        Press(_widget);
        Assert.Equal(0, Darkness);
    }

    [Fact]
    public void TeacherDashboardButtonHiddenWhilePressedIsResetWhenShownAgain()
    {
        Press(_widget, 5);
        // Hidden in the middle of a press, the button must forget it. The pointer stays down for
        // the 90 frames below, and still no help appears.
        _widget.Active = false;
        Frames(2);
        _widget.Active = true;
        Assert.Equal(0, Darkness);
        Assert.Equal(1, _widget.Transform.LocalScale.X);
        Frames(90);
        Assert.False(Help.Active);
        Release();
    }

    [Fact]
    public void TeacherDashboardButtonStaysDisabledUntilItsHandlerIsDone()
    {
        var clicks = 0;
        var running = new List<Transient>();
        Button.OnClick += () => clicks++;
        Tap(_widget);
        // A plain OnClick handler does not hold the button, so it can be used again right away.
        Assert.Equal(1, clicks);
        Button.OnClickT += running.Add;
        Tap(_widget);
        Tap(_widget);
        // The count is still 1 after two more taps, so OnClick is not raised while OnClickT has a
        // handler.
        Assert.Equal(1, clicks);
        Assert.False(Button.Interactable);
        // Single also proves that the second tap did not reach the handler. Deleting the object it
        // was given enables the button again.
        running.Single().Delete();
        Assert.True(Button.Interactable);

        // Removes the earlier handlers, so that only the one that throws is left.
        Button.ClearOnClickEvents();
        Button.OnClickT += static _ => throw new InvalidOperationException("broken");
        Tap(_widget);
        ClaimErrors("broken");
        // A handler that fails must not leave the button disabled.
        Assert.True(Button.Interactable);
    }

    [Fact]
    public void TeacherDashboardButtonShowsItsHelpDuringALongPress()
    {
        // 50 frames are too short for the help and 65 are enough. If the presses were added up,
        // the help would already show at the end of the second one.
        Press(_widget, 50);
        Release(2);
        // The duration of the first press does not count towards the second.
        Press(_widget, 50);
        Assert.False(Help.Active);
        Frames(15);
        Assert.True(Help.Active);
        // The help grows in, and these frames let it reach its full size.
        Frames(10);
        Assert.Equal(1, Help.Transform.LocalScale.X);
        Release();
        Assert.False(Help.Active);

        // The other pointer button shows the help without a long press. It then fades by itself
        // while the button is still held, as msToAutoFade runs out within the 90 frames.
        Press(_widget, button: 1);
        Assert.True(Help.Active);
        Frames(90);
        Assert.False(Help.Active);
        Release(button: 1);
    }

    [Fact]
    public void TeacherDashboardToggleSwitchesAtEveryPress()
    {
        var toggle = CreateWidget("""
            { "name": "Toggle", "components": [
                { "type": "UiImage" },
                { "type": "TeacherDashboardToggle", "toggleState": true,
                  "switchableGraphics": [ { "graphic": "@", "onColour": "DarkYellow", "offColour": "LightGrey" } ] } ] }
            """);
        // A function and not a value, so that each check reads the current colour.
        var colour = () => toggle.Get<UiImage>()!.Color;
        Assert.Equal(TeacherPlatformColours.Text.DarkYellow, colour());
        Tap(toggle);
        Assert.Equal(TeacherPlatformColours.Text.LightGrey, colour());
        // The toggle starts on, the tap turns it off, and a press with the other button turns it
        // on again.
        Press(toggle, button: 1);
        Release(button: 1);
        Assert.True(toggle.Get<TeacherDashboardToggle>()!.ToggleState);
    }
}
