/*
 * Checks that a group keeps at most one of its tabs active, shows this by colour, shares its
 * height among them and can hold a change back. The constructor builds three tabs, a, b and c, and
 * records each change as the name with a plus or a minus. Tests compare these records, so the
 * order in which the group informs its tabs counts too.
 */
using System;
using System.Collections;
using System.Linq;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;
using Xunit;

namespace Tests.Widgets;

public sealed class TabGroupTests : WidgetTest
{
    /// <summary>
    /// NAME and X are replaced as text wherever they occur, so a name with a capital X in it would
    /// break the template.
    /// </summary>
    private const string Tab = """
        { "name": "NAME", "position": [X, 0, 0], "components": [
            { "type": "UiImage" },
            { "type": "TabControl", "tabGroup": "@",
              "transitions": [ { "targetGraphic": "@NAME", "normalColor": "White", "selectedColor": "HeronPurple" } ] } ] }
        """;

    private readonly TabGroup _group;
    private readonly TabControl[] _tabs;

    public TabGroupTests()
    {
        var tabs = new[] { "a", "b", "c" }.Select(static (name, i) => Tab.Replace("NAME", name).Replace("X", $"{i * 150}"));
        var widget = CreateWidget($$"""
            { "name": "Tabs", "components": [
                { "type": "UiRect", "sizeDelta": [600, 240] }, { "type": "TabGroup", "shouldFitTabsToSizeVertically": true } ],
              "children": [ {{string.Join(", ", tabs)}} ] }
            """);
        _group = widget.Get<TabGroup>()!;
        _tabs = [.. widget.GetBelow<TabControl>()];
        foreach (var tab in _tabs)
            tab.ValueChanged += value => Record(tab.Name + (value ? "+" : "-"));
    }

    [Fact]
    public void TabGroupHasAtMostOneActiveTab()
    {
        Assert.False(_group.HasTabActive);
        Tap(_tabs[1].SceneObject);
        Tap(_tabs[1].SceneObject);
        // A second tap does not turn the tab off. The group sends the whole round again, first to
        // the others and then to the tapped tab.
        Assert.Equal("a- c- b+ a- c- b+", TakeEvents());
        _tabs[2].ToggleVisuals(true);
        // Here the others are told, but the tab itself reports no change, although it becomes the
        // active one.
        Assert.Equal("a- b-", TakeEvents());
        Assert.Equal(_tabs[2], _group.ActiveToggle());
        _group.DisableAllControls();
        // Tabs that are already off report as well.
        Assert.Equal("a- b- c-", TakeEvents());
        Assert.False(_group.HasTabActive);
    }

    [Fact]
    public void TabShowsByItsColourWhetherItIsActive()
    {
        _tabs[1].isOn = true;
        // Turning on the second tab turns off the first, which is why tab 1 is white again below.
        _tabs[2].isOn = true;
        Frames(10);
        Assert.Equal(Color.White, ColorOf(1));
        Assert.Equal(TeacherPlatformColours.Text.HeronPurple, ColorOf(2));
        _group.DisableAllControls();
        Assert.Equal(Color.White, ColorOf(2));
    }

    /// <summary>
    /// Three tabs share a height of 240, which gives 80 each.
    /// </summary>
    [Fact]
    public void TabGroupFitsItsTabsToItsHeight() => Assert.All(_tabs, static tab => Assert.Equal(80, tab.UiRect.Size.Y));

    [Fact]
    public void TabGroupRefusesNullAsATab() => Assert.Throws<ArgumentException>(() => _group.ValidateToggleIsInGroup(null));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TabGroupCanDelayOrSkipATabChange(bool isSkipped)
    {
        // While the routine runs, the request to turn the tab on is held back, so isOn is still
        // false right after it is set.
        _group.BlockInput = Ask;
        _tabs[0].isOn = true;
        Assert.False(_tabs[0].isOn);
        Frames(5);
        Assert.Equal(!isSkipped, _tabs[0].isOn);
        // The group resets the flag itself, so one skipped change does not block the next.
        Assert.False(_group.SkipTabChange);

        IEnumerator Ask()
        {
            yield return 30;
            _group.SkipTabChange = isSkipped;
            _group.BlockInput = null;
        }
    }

    private Color ColorOf(int tab) => _tabs[tab].Get<UiImage>()!.Tint.Color;
}
