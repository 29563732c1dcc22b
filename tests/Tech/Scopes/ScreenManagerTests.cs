/*
 * Tests the stack of screens: its order, which screen has the focus, the events of each change,
 * and who receives input. The constructor builds the stack A B C D, discards the events of that
 * setup, and only then installs the static hooks of ScreenManager. Tests then change the stack and
 * compare the recorded events with a short text. TakeStack reads the order by removing the screens
 * one after another, so it destroys what it reads and must come last.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ScreenManagerTests : HostTestBase
{
    /// <summary>
    /// Shared record of focus changes, deletions, input and manager events in the order they occur,
    /// so a test can check their sequence as well as their presence.
    /// </summary>
    private readonly List<string> _events = [];
    /// <summary>
    /// Maps the letters used in the test data to the screens. NameOf also searches it backwards, so
    /// a screen must be entered here before its name can be asked for.
    /// </summary>
    private readonly Dictionary<string, Screen> _screens = [];

    public ScreenManagerTests()
    {
        // C is a generic screen. When its panel is deleted, it leaves the stack together with all screens above it.
        foreach (var name in new[] { "A", "B", "C", "D" })
        {
            var screen = name == "C" ? new GenericScreen<Panel>() : (Screen)new NamedScreen(name);
            // The handlers capture the loop's name, which is a new variable in each round, so each
            // screen reports its own letter.
            screen.LosingFocus += _ => _events.Add($"-{name}");
            screen.GainingFocus += _ => _events.Add($"+{name}");
            screen.Deleted += _ => _events.Add($"x{name}");
            _screens[name] = ScreenManager.Overlay(screen);
        }

        Frames(3);
        // Overlaying the four screens has already raised focus events, which must not appear in
        // the results.
        _events.Clear();
        // E gets no focus or deletion handlers and is not on the stack yet. That is why "Overlay
        // E" expects "-D push E" and no "+E".
        _screens["E"] = new NamedScreen("E");
        // Pushing calls this hook and then the next one, so the two entries read "push E" when
        // joined.
        ScreenManager.OnScreenPushed = () => _events.Add("push");
        ScreenManager.OnScreenPushedWithScreen = screen => _events.Add(NameOf(screen));
        ScreenManager.OnScreenPopped = () => _events.Add("pop");
    }

    /// <param name="operation">A method of <see cref="ScreenManager"/> and its argument, or a deletion. The stack starts as A B C D, bottom first.</param>
    /// <param name="events">
    /// "-X" if the screen X loses the focus, "+X" if it gains it, and "xX" if it is deleted. "push X" and "pop" are the manager's own events.
    /// </param>
    [Theory]
    [InlineData("Overlay E", "-D push E", "A B C D E")]
    [InlineData("Underlay E", "", "E A B C D")]
    [InlineData("Underlay C", "", "C A B D")]
    [InlineData("Back D", "pop xD +C", "A B C")]
    [InlineData("Back B", "pop xD pop xC pop xB +A", "A")]
    [InlineData("Back E", "", "A B C D")]
    [InlineData("Delete C's panel", "pop xD pop xC +B", "A B")]
    [InlineData("Remove B", "xB", "A C D")]
    [InlineData("Remove D", "xD +C", "A B C")]
    [InlineData("Remove C", "xC", "A B D")]
    [InlineData("BringToFront B", "-D +B", "A C D B")]
    [InlineData("BringToFront D", "", "A B C D")]
    [InlineData("SendToBack D", "-D +C", "D A B C")]
    [InlineData("SendToBack B", "+D", "B A C D")]
    [InlineData("SendToBack A", "", "A B C D")]
    [InlineData("RemoveAll D", "xA xB xC", "D")]
    [InlineData("RemoveAll B", "xA xC xD +B", "B")]
    [InlineData("RemoveAll", "xA xB xC xD", "")]
    [InlineData("ReplaceAll E", "xA xB xC xD push E", "E")]
    public void ScreenManagerOperationChangesTheStackAndTheFocus(string operation, string events, string stack)
    {
        var words = operation.Split(' ');
        // Only an operation of two words names a screen. "RemoveAll" alone passes null and keeps
        // none, and the three words of "Delete C's panel" need no lookup, since that case takes C
        // directly.
        var screen = words.Length == 2 ? _screens[words[1]] : null;
        switch (words[0])
        {
            case "Overlay":
                ScreenManager.Overlay(screen!);
                break;
            case "Underlay":
                ScreenManager.Underlay(screen!);
                break;
            case "Back":
                ScreenManager.Back(screen!);
                break;
            case "Delete":
                ((GenericScreen<Panel>)_screens["C"]).Physical.Delete();
                break;
            case "Remove":
                ScreenManager.Remove(screen!);
                break;
            case "BringToFront":
                ScreenManager.BringToFront(screen!);
                break;
            case "SendToBack":
                ScreenManager.SendToBack(screen!);
                break;
            case "RemoveAll":
                ScreenManager.RemoveAll(screen);
                break;
            case "ReplaceAll":
                ScreenManager.ReplaceAll(screen!);
                break;
        }

        // The events are compared before TakeStack runs, because removing the screens there adds
        // further events. For "Back B" they read "pop xD pop xC pop xB +A": the screens go from
        // the top down, and only the one left on top gains the focus.
        Assert.Equal(events, string.Join(' ', _events));
        Assert.Equal(stack, string.Join(' ', TakeStack()));
    }

    [Fact]
    public void ScreenManagerSendsInputOnlyToALoadedScreenOnTop()
    {
        foreach (var (name, screen) in _screens)
            screen.HandlingInput += () => _events.Add(name);
        Frames(2);
        Assert.Equal(["D", "D"], _events);
        // E has existed since the constructor without being added to the manager, which logs an
        // error by now. The error is expected and claimed here.
        ClaimErrors("not added it to the ScreenManager: E");

        ScreenManager.Overlay(_screens["E"]);
        _events.Clear();
        // While E is loading, neither E nor the loaded D beneath it gets input. The third frame is
        // the first to reach E.
        Frames(2);
        Assert.Empty(_events);
        Frames();
        Assert.Equal(["E"], _events);
        _screens["E"].Delete();
        Frames();
        // In the frame after the deletion no input is recorded, neither for E nor for D below it.
        Assert.Equal(["E"], _events);
    }

    [Fact]
    public void ScreenThatThrowsWhenDeletedDoesNotBlockTheOthers()
    {
        // The exception leaves through Back, but D must be off the stack by then. Otherwise going
        // back from C would run into it again.
        _screens["D"].Deleted += static _ => throw new InvalidOperationException("stuck");
        Assert.Throws<InvalidOperationException>(() => ScreenManager.Back(_screens["D"]));
        ScreenManager.Back(_screens["C"]);
        Assert.Equal(["A", "B"], TakeStack());
    }

    /// <summary>Removes all screens, and returns their names, bottom first.</summary>
    private List<string> TakeStack()
    {
        var stack = new List<string>();
        // Removes the top until none is left. Inserting each name at the front turns the order
        // from top first into bottom first.
        for (; ScreenManager.Current is { } top; ScreenManager.Remove(top))
            stack.Insert(0, NameOf(top));
        return stack;
    }

    /// <summary>
    /// Throws if the screen is not in the dictionary.
    /// </summary>
    private string NameOf(Screen screen) => _screens.First(pair => pair.Value == screen).Key;

    private sealed class NamedScreen(string name) : Screen
    {
        public override string ToString() => name;

        protected override void CreatePhysicals()
        {
        }
    }

    private sealed class Panel(Scope scope) : PopupPhysical(scope)
    {
        public override object? PrefabKey => null;
    }
}
