/*
 * Checks how pointer input becomes enter, exit, down, up, click, drag and selection events. Tests
 * feed raw input, step frames and compare the rig's event list, to which listeners write entries
 * such as "a.down". As TakeEvents empties the list, each comparison covers only what has happened
 * since the one before. The pointer keeps its position between taps, so a later tap reports an
 * enter or exit only if the element under it has changed. DragListener and SelectionListener
 * record the messages that the rig's own listeners are not used for here.
 */
using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class UiPointerTests : EngineTest
{
    private readonly InterfaceRig _rig;

    public UiPointerTests() => _rig = new InterfaceRig(Host);

    [Fact]
    public void PointerTapIsHeldForAFrameAndThenClicks()
    {
        _rig.AddListener("a", 100, 100, 200, 100);
        Step();
        // Queues press and release together. They must still show up in two separate frames, or
        // code that asks once per frame would miss a short tap.
        InputFeed.Tap(new Vector2(150, 150));
        Step();
        Assert.True(Pointer.WentDown(0));
        Assert.True(Pointer.IsHeld(0));
        Assert.False(Pointer.WentUp(0));
        Assert.Equal("a.enter a.down", _rig.TakeEvents());
        Step();
        Assert.True(Pointer.WentUp(0));
        Assert.False(Pointer.IsHeld(0));
        Assert.False(Pointer.WentDown(0));
        Assert.Equal("a.up a.click", _rig.TakeEvents());
    }

    [Theory]
    [InlineData(8, "a.up a.click")]
    [InlineData(80, "a.up")]
    public void PointerClicksAnElementThatHasSlidAwayOnlyALittle(float distance, string events)
    {
        var element = _rig.AddListener("a", 100, 100, 200, 100);
        Step();
        // The pointer is only 3 units above the lower edge of the element. Sliding up by 8 leaves
        // it 5 units outside, which still clicks; sliding by 80 leaves it 77 outside, which does
        // not.
        InputFeed.Move(new Vector2(150, 103));
        InputFeed.Press(0);
        Step();
        element.Get<UiRect>()!.AnchoredPosition += new Vector2(0, distance);
        Step();
        // Drops what the press and the slide have reported, so that only the release is compared.
        _rig.TakeEvents();
        InputFeed.Release(0);
        Step();
        Assert.Equal(events, _rig.TakeEvents());
    }

    [Fact]
    public void PointerIsOverAnElementUntilItLeaves()
    {
        _rig.AddListener("a", 100, 100, 200, 100);
        Step();
        InputFeed.Move(new Vector2(150, 150));
        Step();
        Assert.Equal("a.enter", _rig.TakeEvents());
        // The same question can be asked of the dispatcher directly, without a listener.
        Assert.True(_rig.Dispatcher.IsPointerOver());
        InputFeed.Move(new Vector2(10, 10));
        Step();
        Assert.Equal("a.exit", _rig.TakeEvents());
        Assert.False(_rig.Dispatcher.IsPointerOver());
    }

    [Fact]
    public void PointerOverAChildIsAlsoOverItsParents()
    {
        var parent = _rig.AddListener("parent", 100, 100, 200, 200);
        // The position is relative to the parent, so the child covers 150 to 200 on both axes. The
        // point 110 hits only the parent and 170 hits both.
        _rig.AddListener("child", 50, 50, 50, 50, parent.Transform);
        Step();
        InputFeed.Move(new Vector2(110, 110));
        Step();
        Assert.Equal("parent.enter", _rig.TakeEvents());
        InputFeed.Move(new Vector2(170, 170));
        Step();
        // The parent reports neither an exit nor a second enter, because the pointer is still over
        // it.
        Assert.Equal("child.enter", _rig.TakeEvents());
        InputFeed.Move(new Vector2(5, 5));
        Step();
        // Leaving runs from the inside out.
        Assert.Equal("child.exit parent.exit", _rig.TakeEvents());
    }

    [Fact]
    public void PointerPressGoesToTheFrontmostElementThatTakesThePointer()
    {
        _rig.AddListener("back", 100, 100, 100, 100);
        // Added later at the same place, so it lies in front.
        var front = _rig.AddListener("front", 100, 100, 100, 100);
        Step();
        _rig.Tap(150, 150);
        Assert.Equal("front.enter front.down front.up front.click", _rig.TakeEvents());
        // The element stays visible but lets the pointer through to the one behind it.
        front.Get<UiGraphic>()!.TakesPointer = false;
        _rig.Tap(150, 150);
        Assert.Equal("front.exit back.enter back.down back.up back.click", _rig.TakeEvents());
        // An invisible element still takes the pointer.
        front.Get<UiGraphic>()!.TakesPointer = true;
        front.Get<UiGraphic>()!.Color = Color.Clear;
        _rig.Tap(150, 150);
        Assert.Equal("back.exit front.enter front.down front.up front.click", _rig.TakeEvents());
    }

    [Fact]
    public void CanvasIgnoresThePointerWhileItsRayCasterIsDisabled()
    {
        _rig.AddListener("a", 100, 100, 100, 100);
        Step();
        // The elements themselves are unchanged; without its ray caster the canvas finds none of
        // them.
        _rig.Canvas.Get<UiRayCaster>()!.Enabled = false;
        _rig.Tap(150, 150);
        Assert.Equal("", _rig.TakeEvents());
        _rig.Canvas.Get<UiRayCaster>()!.Enabled = true;
        _rig.Tap(150, 150);
        Assert.Equal("a.enter a.down a.up a.click", _rig.TakeEvents());
    }

    [Fact]
    public void UiGroupCanDisableThePointerForAllElementsBelowIt()
    {
        var group = _rig.Add<UiGroup>("group", 100, 100, 100, 100);
        _rig.AddListener("child", 0, 0, 100, 100, group.Transform);
        _rig.AddListener("other", 300, 100, 100, 100);
        group.TakesPointer = false;
        Step();
        _rig.Tap(150, 150);
        _rig.Tap(350, 150);
        Assert.Equal("other.enter other.down other.up other.click", _rig.TakeEvents());
        // Disabling the group lifts its block although TakesPointer is still false.
        group.Enabled = false;
        Step();
        _rig.Tap(150, 150);
        // The exit comes first because the pointer was still over "other" from the previous tap.
        Assert.Equal("other.exit child.enter child.down child.up child.click", _rig.TakeEvents());
    }

    [Fact]
    public void ButtonIsClickedOnlyWithTheMainButtonAndWhileItIsInteractable()
    {
        var clicks = 0;
        // Lies exactly behind the button. That it reports nothing shows that the button keeps the
        // pointer to itself, even for other mouse buttons and while it is not interactable.
        _rig.AddListener("behind", 100, 100, 100, 100);
        var button = _rig.Add<UiImage>("button", 100, 100, 100, 100).SceneObject.Add<UiButton>();
        button.Clicked += () => clicks++;
        Step();
        _rig.Tap(150, 150);
        Assert.Equal(1, clicks);
        InputFeed.Tap(new Vector2(150, 150), button: 1);
        Step(3);
        Assert.Equal(1, clicks);
        button.Interactable = false;
        _rig.Tap(150, 150);
        // A click sent by code goes through the same check as a tap and is ignored too.
        _rig.Dispatcher.Click(button.SceneObject);
        Assert.Equal(1, clicks);
        Assert.Equal("", _rig.TakeEvents());
    }

    [Fact]
    public void ButtonRunsItsHandlersOnRequestAlthoughItIsNotInteractable()
    {
        var clicks = 0;
        var button = _rig.Add<UiImage>("button", 100, 100, 100, 100).SceneObject.Add<UiButton>();
        button.Clicked += () => clicks++;
        button.Interactable = false;
        // Unlike a click, this calls the handlers without asking whether the button is
        // interactable.
        button.RunHandlers();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void TouchThatTheSystemTakesOverDoesNotClick()
    {
        _rig.AddListener("button", 100, 100, 100, 100);
        Step();
        // Begin and cancel get a frame each. The cancelled touch still sends an up, so that
        // pressed elements can reset, but no click.
        foreach (var kind in new[] { InputKind.TouchBegin, InputKind.TouchCancel })
        {
            InputModule.Current.Add(new InputEvent(kind, new Vector2(150, 150), Touch: 1));
            Step();
        }

        Assert.Equal("button.enter button.down button.up", _rig.TakeEvents());
    }

    [Fact]
    public void TouchThatTheSystemTakesOverInTheFrameOfAFocusLossDoesNotClick()
    {
        _rig.AddListener("button", 100, 100, 100, 100);
        Step();
        InputModule.Current.Add(new InputEvent(InputKind.TouchBegin, new Vector2(150, 150), Touch: 1));
        Step();
        InputModule.Current.Add(new InputEvent(InputKind.TouchCancel, new Vector2(150, 150), Touch: 1));
        // Both events end the same touch in one frame. Together they must give a single up and
        // still no click.
        InputModule.Current.Add(new InputEvent(InputKind.FocusLost));
        Step();
        Assert.Equal("button.enter button.down button.up", _rig.TakeEvents());
    }

    [Fact]
    public void ButtonLooksPressedUntilTheLeftMouseButtonIsReleased()
    {
        var image = _rig.Add<UiImage>("button", 100, 100, 100, 100);
        var pressed = new Sprite(new Texture(4, 4));
        image.SceneObject.Add<UiButton>().PressedSprite = pressed;
        Step();
        InputFeed.Move(new Vector2(150, 150));
        InputFeed.Press();
        InputFeed.Press(1);
        Step(2);
        // Only the second button is released. The main one is still held, so the pressed sprite
        // must stay.
        InputFeed.Release(1);
        Step(2);
        Assert.Same(pressed, image.OverrideSprite);
        InputFeed.Release();
        Step(2);
        Assert.Null(image.OverrideSprite);
    }

    [Fact]
    public void ButtonThatWasHiddenWhilePressedLooksReleasedWhenItIsShownAgain()
    {
        var image = _rig.Add<UiImage>("button", 100, 100, 100, 100);
        var pressed = new Sprite(new Texture(4, 4));
        image.SceneObject.Add<UiButton>().PressedSprite = pressed;
        Step();
        InputFeed.Move(new Vector2(150, 150));
        InputFeed.Press();
        Step(2);
        Assert.Same(pressed, image.OverrideSprite);
        image.SceneObject.Active = false;
        // Hidden and shown again without a frame in between, and the pointer is never released.
        // The look must therefore be reset by the switch itself.
        image.SceneObject.Active = true;
        Assert.Null(image.OverrideSprite);
    }

    [Fact]
    public void ButtonClickHandlersMayThrowOrDestroyTheButton()
    {
        var panel = _rig.Add<UiImage>("panel", 0, 0, 400, 400);
        var button = _rig.Add<UiImage>("button", 100, 100, 100, 100, panel.Transform).SceneObject.Add<UiButton>();
        var second = 0;
        // The handlers run in the order in which they were added: the first throws, the second
        // destroys the panel with the button in it, and the third must still be called. The
        // exception ends up in the log instead of stopping the frame.
        button.Clicked += () => throw new InvalidOperationException("one handler fails");
        button.Clicked += panel.SceneObject.Destroy;
        button.Clicked += () => second++;
        Step();
        _rig.Tap(150, 150);
        Assert.Contains("one handler fails", Assert.Single(TakeLog()));
        Assert.Equal(1, second);
        Assert.False(panel.Exists());
        // Nothing is left at this place, so the count must not rise.
        _rig.Tap(150, 150);
        Assert.Equal(1, second);
    }

    [Fact]
    public void PointerTriggerThatThrowsDoesNotStopTheOthers()
    {
        var calls = 0;
        var triggers = _rig.Add<UiImage>("image", 100, 100, 100, 100).SceneObject.Add<PointerTriggers>();
        // Registered first, so that its exception would keep the counting trigger from running if
        // it was not caught.
        triggers.Add(PointerEventKind.Click, static _ => throw new InvalidOperationException("one handler fails"));
        triggers.Add(PointerEventKind.Click, _ => calls++);
        Step();
        _rig.Tap(150, 150);
        Assert.Contains("one handler fails", Assert.Single(TakeLog()));
        Assert.Equal(1, calls);
    }

    [Fact]
    public void ListDragCancelsThePressOfAButtonInTheList()
    {
        var list = _rig.Add<UiImage>("list", 100, 100, 300, 300).SceneObject;
        // The list listens only for drags, while the button inside it gets the presses.
        list.Add<DragListener>().Rig = _rig;
        _rig.AddListener("button", 50, 50, 100, 100, list.Transform);
        Step();
        // A move of 11 units is still too short for a drag and ends as a click.
        InputFeed.Drag(new Vector2(200, 200), new Vector2(200, 211), steps: 1);
        Step(4);
        Assert.Equal("button.enter button.down button.up button.click", _rig.TakeEvents());
        // A move of 40 units is long enough. The button gets its up before the drag begins, and no
        // click follows. There is no new enter, because the pointer has not left the button since
        // the first gesture.
        InputFeed.Drag(new Vector2(200, 200), new Vector2(200, 240), steps: 2);
        Step(5);
        Assert.Equal("button.down button.up begin drag drag end", _rig.TakeEvents());
    }

    [Fact]
    public void OnlyTheFirstEnabledUiDispatcherSendsPointerEvents()
    {
        _rig.AddListener("a", 100, 100, 100, 100);
        // Stays idle as long as the rig's dispatcher is enabled.
        var second = new SceneObject("second").Add<UiDispatcher>();
        Step();
        InputFeed.Move(new Vector2(150, 150));
        InputFeed.Press();
        Step();
        Assert.Equal("a.enter a.down", _rig.TakeEvents());
        _rig.Dispatcher.Enabled = false;
        // A dispatcher that is disabled closes what it has opened, at once and without a click.
        // Otherwise the element would stay pressed and hovered.
        Assert.Equal("a.exit a.up", _rig.TakeEvents());
        Assert.Same(second, UiDispatcher.Current);
        Step();
        // The second dispatcher takes over the hover but sends no down, since the press began
        // before its turn.
        Assert.Equal("a.enter", _rig.TakeEvents());
        second.Enabled = false;
        Assert.Equal("a.exit", _rig.TakeEvents());
        Step();
        Assert.Null(UiDispatcher.Current);
        // The state of the pointer does not depend on a dispatcher: the button still counts as
        // held when none is left.
        Assert.True(Pointer.IsHeld(0));
        InputFeed.Release();
        _rig.Tap(150, 150);
        Assert.Equal("", _rig.TakeEvents());
    }

    [Fact]
    public void FocusLossReleasesThePointerWithoutAClick()
    {
        _rig.AddListener("a", 100, 100, 100, 100);
        Step();
        InputFeed.Move(new Vector2(150, 150));
        InputFeed.Press();
        Step();
        InputModule.Current.Add(new InputEvent(InputKind.FocusLost));
        Step();
        Assert.Equal("a.enter a.down a.up", _rig.TakeEvents());
        // No release was fed. The focus loss alone has to end the press, since the system may
        // never report the release.
        Assert.False(Pointer.IsHeld(0));
    }

    [Fact]
    public void MaskedPartsOfUiElementsIgnoreThePointer()
    {
        var mask = _rig.Add<UiImage>("mask", 100, 100, 100, 100).SceneObject;
        mask.Add<UiMask>();
        // Reaches from 150 to 350, but the mask ends at 200. The point 250 is on the child and
        // outside the mask, while 190 is inside both.
        _rig.AddListener("child", 50, 0, 200, 100, mask.Transform);
        Step();
        _rig.Tap(250, 150);
        Assert.Equal("", _rig.TakeEvents());
        _rig.Tap(190, 190);
        Assert.Equal("child.enter child.down child.up child.click", _rig.TakeEvents());
        // Rotated by 45 degrees, the mask has no corner there any more.
        mask.Transform.LocalEuler = new Vector3(0, 0, 45);
        Step();
        _rig.Tap(195, 195);
        // The pointer was still over the child from the tap before, so it only leaves. A down
        // would mean that the mask was still tested as an upright rectangle.
        Assert.Equal("child.exit", _rig.TakeEvents());
    }

    [Fact]
    public void UiSelectionChangesInOrderAndIgnoresRequestsMadeByItsHandlers()
    {
        var first = AddSelectable("first", 100);
        var second = AddSelectable("second", 300);
        Step();
        _rig.Dispatcher.Select(first);
        _rig.Dispatcher.Select(second);
        // The old element is deselected before the new one is selected. Each listener asks for
        // another selection while it is being told, and none of these requests may add an event.
        Assert.Equal("first.select first.deselect second.select", _rig.TakeEvents());
    }

    [Fact]
    public void UiSelectionPausesWhileItsElementIsHiddenAndEndsWhenTheBackgroundIsTapped()
    {
        var element = AddSelectable("a", 100);
        Step();
        _rig.Dispatcher.Select(element);
        element.Active = false;
        // The hidden element is not forgotten, only not reported, so it is selected again as soon
        // as it is shown.
        Assert.Null(_rig.Dispatcher.Selected);
        element.Active = true;
        Assert.Same(element, _rig.Dispatcher.Selected);
        // No element lies at this point. A tap there ends the selection for good.
        _rig.Tap(20, 20);
        Assert.Null(_rig.Dispatcher.Selected);
    }

    [Fact]
    public void SelectedElementIsFreedAfterItWasDestroyed()
    {
        var element = SelectAndDestroy();
        // Gives the dispatcher time to let go of the destroyed element before the collection.
        Step(2);
        GC.Collect();
        Assert.False(element.IsAlive);
    }

    // If this was inlined, the test's own variables could keep the element alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference SelectAndDestroy()
    {
        var element = AddSelectable("a", 100);
        Step();
        _rig.Dispatcher.Select(element);
        // Destroyed while it is still selected, which is when the dispatcher could hold on to it.
        element.Destroy();
        // A weak reference lets the test ask for the element without keeping it alive.
        return new WeakReference(element);
    }

    private SceneObject AddSelectable(string name, float x)
    {
        var element = _rig.Add<UiImage>(name, x, 100, 100, 100).SceneObject;
        // The rig is set before any frame runs, since the listener's handlers use it without a
        // check.
        element.Add<SelectionListener>().Rig = _rig;
        return element;
    }

    private sealed class DragListener : ScriptComponent, IDrag
    {
        /// <summary>
        /// Has no usable default: it must be assigned before the first event arrives, or the
        /// handlers fail on null.
        /// </summary>
        public InterfaceRig Rig { get; set; } = null!;

        public void OnDragBegin(PointerEvent pointer) => Rig.Events.Add("begin");

        public void OnDrag(PointerEvent pointer) => Rig.Events.Add("drag");

        public void OnDragEnd(PointerEvent pointer) => Rig.Events.Add("end");
    }

    /// <summary>
    /// Records selection changes and answers each with a request of its own, to provoke changes
    /// within a change.
    /// </summary>
    private sealed class SelectionListener : ScriptComponent, ISelect
    {
        public InterfaceRig Rig { get; set; } = null!;

        public void OnSelect(UiEvent selection)
        {
            Rig.Events.Add(Name + ".select");
            // If this was carried out, the element would lose the selection it has just received
            // and report an extra deselect.
            Rig.Dispatcher.Select(null);
        }

        public void OnDeselect(UiEvent selection)
        {
            Rig.Events.Add(Name + ".deselect");
            // If this was carried out, the old element would take the selection back from the one
            // that follows it.
            Rig.Dispatcher.Select(SceneObject);
        }
    }
}
