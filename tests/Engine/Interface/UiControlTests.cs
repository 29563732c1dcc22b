/*
 * Drives toggles, sliders, dropdowns and scrollbars by taps, drags and keys, and compares what
 * they report. The helpers at the end build a control on the rig and let its Changed handler
 * append a text to the rig's event list. TakeEvents joins these texts with spaces, so one
 * comparison covers which events came, how often and in which order. Input only takes effect in
 * the frames that follow, so a Step, a Tap or PressKeys has to come before the check.
 */
using System.Globalization;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class UiControlTests : EngineTest
{
    private readonly InterfaceRig _rig;

    public UiControlTests() => _rig = new InterfaceRig(Host);

    [Fact]
    public void ToggleGroupKeepsOneToggleOnAndReportsTheOneSwitchedOffFirst()
    {
        var group = new SceneObject("group").Add<UiToggleGroup>();
        var first = AddToggle("first", 100, group);
        var second = AddToggle("second", 300, group);
        Step();
        first.IsOn = true;
        // Setting the same value again must not report a second event.
        first.IsOn = true;
        Assert.Equal("first:True", _rig.TakeEvents());
        // The second toggle spans 300 to 400 horizontally and 100 to 200 vertically, so this hits
        // its centre.
        _rig.Tap(350, 150);
        Assert.Equal("first:False second:True", _rig.TakeEvents());
        // Only code can switch the last one off, not a tap.
        _rig.Tap(350, 150);
        Assert.Equal("", _rig.TakeEvents());
        Assert.True(second.IsOn);
        second.IsOn = false;
        Assert.Equal("second:False", _rig.TakeEvents());
    }

    [Fact]
    public void ToggleIgnoresTapsWhileItIsNotInteractable()
    {
        var toggle = AddToggle("toggle", 100, group: null);
        toggle.Interactable = false;
        Step();
        _rig.Tap(150, 150);
        Assert.False(toggle.IsOn);
        // No Step is needed here: the very next tap already works.
        toggle.Interactable = true;
        _rig.Tap(150, 150);
        Assert.True(toggle.IsOn);
    }

    [Fact]
    public void SliderFollowsThePointerInWholeNumbersAndStaysWithinItsLimits()
    {
        var slider = _rig.Add<UiImage>("slider", 100, 100, 400, 40).SceneObject.Add<UiSlider>();
        slider.Max = 4;
        slider.WholeNumbers = true;
        slider.Changed += value => _rig.Events.Add(value.ToString(CultureInfo.InvariantCulture));
        Step();
        // The press is 105 units into a width of 400, which gives 105 / 400 * 4 = 1.05 and rounds
        // to 1. The drag ends far beyond the right edge at 500, where the value stays at 4. Frames
        // that round to the same number report nothing.
        InputFeed.Drag(new Vector2(205, 120), new Vector2(900, 120), steps: 10);
        Step(14);
        Assert.Equal("1 2 3 4", _rig.TakeEvents());
        // The value of 4 no longer fits, so it drops to the new limit and this is reported like a
        // change by the pointer.
        slider.Max = 2;
        Assert.Equal("2", _rig.TakeEvents());
    }

    [Fact]
    public void DropdownOpensAboveMasksAndOtherElementsAndSelectsTheTappedOption()
    {
        var mask = _rig.Add<UiImage>("mask", 100, 600, 200, 50).SceneObject;
        mask.Add<UiMask>();
        var dropdown = AddDropdown(mask.Transform, 3);
        // This button covers the heights 300 to 500 and so lies under the third option, at 450 to
        // 500. If the tap went through the list, "behind" would be among the events.
        _rig.Add<UiImage>("behind", 100, 300, 200, 200).SceneObject.Add<UiButton>().Clicked += () => _rig.Events.Add("behind");
        Step();
        _rig.Tap(200, 625);
        Assert.True(dropdown.IsOpen);
        // The options are listed below the dropdown, each 50 units high.
        _rig.Tap(200, 475);
        Assert.Equal(2, dropdown.Value);
        Assert.Equal("option 2", dropdown.Label!.Text);
        Assert.False(dropdown.IsOpen);
        Assert.Equal("changed:2", _rig.TakeEvents());
    }

    [Fact]
    public void DropdownClosesWithoutAChoiceAtATapBesideItOrWhenItIsHidden()
    {
        var dropdown = AddDropdown(_rig.Canvas.Transform, 3);
        Step();
        dropdown.Open();
        Step();
        _rig.Tap(600, 100);
        Assert.False(dropdown.IsOpen);
        dropdown.Open();
        Assert.True(dropdown.IsOpen);
        // Hiding closes the list at once, without a frame in between.
        dropdown.SceneObject.Active = false;
        Assert.False(dropdown.IsOpen);
        Assert.Equal("", _rig.TakeEvents());
    }

    [Fact]
    public void DropdownSelectsOptionsWithTheArrowKeys()
    {
        var dropdown = AddDropdown(_rig.Canvas.Transform, 40);
        Step();
        dropdown.Select();
        // While the list is closed, each arrow key changes the value directly: 0, 1, 2 and back to
        // 1.
        PressKeys(Key.Down, Key.Down, Key.Up);
        Assert.Equal("changed:1 changed:2 changed:1", _rig.TakeEvents());
        dropdown.Open();
        // In the open list the arrows only move the highlight. Escape drops it, so the value is
        // still 1.
        PressKeys(Key.Down, Key.Escape);
        Assert.Equal(1, dropdown.Value);
        Assert.False(dropdown.IsOpen);
        dropdown.Open();
        // Fifty presses from option 1 would overshoot, but the highlight stops at the last option,
        // 39. Only Return reports a change, and only once.
        PressKeys(Enumerable.Repeat(Key.Down, 50).ToArray());
        PressKeys(Key.Return);
        Assert.Equal("changed:39", _rig.TakeEvents());
    }

    [Fact]
    public void DropdownChoosesItsLastOptionWhenTheChosenOneIsRemoved()
    {
        var dropdown = AddDropdown(_rig.Canvas.Transform, 40);
        dropdown.Value = 39;
        Assert.Equal("changed:39", _rig.TakeEvents());
        // Index 39 does not exist among five options, so the value falls back to 4. Unlike the
        // assignment above, this correction raises no event.
        dropdown.Options = dropdown.Options.Take(5).ToArray();
        Assert.Equal(4, dropdown.Value);
        Assert.Equal("option 4", dropdown.Label!.Text);
        Assert.Equal("", _rig.TakeEvents());
    }

    [Fact]
    public void DropdownOpensWithoutRoomForAWholeOption()
    {
        var canvas = _rig.Canvas.UiRect.Size;
        var dropdown = AddDropdown(_rig.Canvas.Transform, 3);
        // Leaves only 30 units free above and below the dropdown. The list must still open and
        // take keys.
        dropdown.UiRect.Size = new Vector2(200, canvas.Y - 60);
        dropdown.UiRect.CornerPosition = new Vector2(0, 30);
        Step();
        dropdown.Select();
        dropdown.Open();
        PressKeys(Key.Down, Key.Return);
        Assert.Equal("changed:1", _rig.TakeEvents());
    }

    [Fact]
    public void ScrollbarMovesItsScrollViewAndFollowsIt()
    {
        var (view, bar) = AddScrollView();
        // The content's top meets the top of the view, which is position 1. The view shows 200 of
        // 800 units, a share of 0.25, and the handle takes that share of the 200 units of the bar.
        Assert.Equal(1, bar.Value);
        Assert.Equal(0.25f, bar.VisibleShare);
        Assert.Equal(50, bar.Handle!.Size.Y);

        // Drag from the centre of the handle to the centre of the bar.
        InputFeed.Drag(new Vector2(290, 275), new Vector2(290, 200), steps: 2);
        Step(6);
        // An integer as third argument means decimal places, not a tolerance as in the checks with
        // 0.01f.
        Assert.Equal(0.5f, view.NormalizedPosition.Y, 3);
        // A press beside the handle moves it there.
        _rig.Tap(290, 110);
        Assert.Equal(0, view.NormalizedPosition.Y, 3);
        PressKeys(Key.Home);
        Assert.Equal(1, view.NormalizedPosition.Y, 3);

        // Now the other way round: the view is moved by code and the bar has to follow.
        view.NormalizedPosition = new Vector2(0, 0.25f);
        Step();
        Assert.Equal(0.25f, bar.Value, 3);
    }

    [Fact]
    public void ScrollbarHidesItsHandleIfAllContentIsVisible()
    {
        var (view, bar) = AddScrollView();
        Assert.True(bar.Handle!.SceneObject.Active);
        // The content is now 100 high in a view of 200, so nothing is left to scroll.
        view.Content!.Size = new Vector2(200, 100);
        Step(2);
        Assert.False(bar.Handle.SceneObject.Active);
    }

    [Fact]
    public void HorizontalScrollbarMovesRightWithPageDown()
    {
        // This bar has no view, so the page step is measured on its value alone.
        var bar = _rig.Add<UiImage>("bar", 0, 0, 200, 20).SceneObject.Add<UiScrollbar>();
        bar.Value = 0;
        Step();
        bar.Select();
        PressKeys(Key.PageDown);
        Assert.Equal(0.25f, bar.Value, 3);
    }

    /// <summary>Adds a view whose content is four times as high, with a scrollbar at its right edge.</summary>
    private (UiScrollView View, UiScrollbar Bar) AddScrollView()
    {
        var view = _rig.Add<UiImage>("view", 100, 100, 200, 200).SceneObject.Add<UiScrollView>();
        // The content reaches from -600 to 200 in the view, so it starts scrolled to its top.
        view.Content = _rig.Add<UiImage>("content", 0, -600, 200, 800, view.Transform).UiRect;
        var bar = _rig.Add<UiImage>("bar", 180, 0, 20, 200, view.Transform).SceneObject.Add<UiScrollbar>();
        bar.View = view;
        Step(2);
        return (view, bar);
    }

    /// <summary>
    /// Without a group, the toggle switches on its own.
    /// </summary>
    private UiToggle AddToggle(string name, float x, UiToggleGroup? group)
    {
        var toggle = _rig.Add<UiImage>(name, x, 100, 100, 100).SceneObject.Add<UiToggle>();
        toggle.Group = group;
        toggle.Changed += isOn => _rig.Events.Add($"{name}:{isOn}");
        return toggle;
    }

    private UiDropdown AddDropdown(Transform parent, int options)
    {
        var dropdown = _rig.Add<UiImage>("dropdown", 0, 0, 200, 50, parent).SceneObject.Add<UiDropdown>();
        dropdown.Options = Enumerable.Range(0, options).Select(static i => new UiDropdownOption($"option {i}")).ToArray();
        // Attached after the options are set, so that filling the list cannot leave an event
        // behind.
        dropdown.Changed += value => _rig.Events.Add($"changed:{value}");
        return dropdown;
    }

    private void PressKeys(params Key[] keys)
    {
        foreach (var key in keys)
            InputFeed.Key(key);
        // Allows two frames for each queued key, one to go down and one to go up, and one frame
        // more.
        Step(keys.Length * 2 + 1);
    }
}
