/*
 * Checks which hooks a component receives, and in which order, while its object is made, hidden,
 * shown and destroyed. A Tracer writes its object's name and the hook to the static Trace, and
 * Expect compares the whole list and then empties it. The list is static because the tracers, made
 * through Add, hold no reference to the test. The constructor clears it, so that entries of an
 * earlier test don't count.
 */
using System.Collections.Generic;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class LifeOfObjectsTests : EngineTest
{
    private static readonly List<string> Trace = [];

    public LifeOfObjectsTests() => Trace.Clear();

    [Fact]
    public void HooksRunInOrder()
    {
        var parent = new SceneObject("p");
        parent.Add<Tracer>();
        var child = new SceneObject("c");
        child.Transform.SetParent(parent.Transform);
        child.Add<Tracer>();
        // Both hooks run inside Add, before any frame, while Begin waits for the first step.
        Expect("p Wake", "p SwitchedOn", "c Wake", "c SwitchedOn");

        Host.Step();
        // One hook runs for both objects before the next hook starts, so the child has had Begin
        // before the parent's first EachFrame.
        Expect("p Begin", "c Begin", "p EachFrame", "c EachFrame", "p EachFrameLate", "c EachFrameLate");

        parent.Active = false;
        // This step must add no entry, since hidden components get no frame hooks.
        Host.Step();
        Expect("p SwitchedOff", "c SwitchedOff");

        parent.Active = true;
        Expect("p SwitchedOn", "c SwitchedOn");

        parent.Destroy();
        // The second call must do nothing, or the hooks below would appear twice.
        parent.Destroy();
        Expect("p SwitchedOff", "c SwitchedOff", "p Removed", "c Removed");
        Assert.False(child.Exists());
        Assert.Null(SceneObject.FindActive("p"));
    }

    [Fact]
    public void ComponentsBelowAHiddenObjectWakeWhenShown()
    {
        var parent = new SceneObject("p") { Active = false };
        var child = new SceneObject("c");
        child.Transform.SetParent(parent.Transform);
        child.Add<Tracer>();
        // An empty expectation states that no hook has run: the child itself is active, but its
        // parent is hidden.
        Expect();
        parent.Active = true;
        Expect("c Wake", "c SwitchedOn");
    }

    [Fact]
    public void DestroyChildrenTakesThemAll()
    {
        var parent = new SceneObject("p");
        for (var i = 0; i < 5; i++)
            new SceneObject("c" + i).Transform.SetParent(parent.Transform);
        // A loop that counts upwards while the list of children shrinks would skip c1 and c3.
        parent.DestroyChildren();
        Assert.Equal(0, parent.Transform.ChildCount);
    }

    [Fact]
    public void NothingOutlivesItsHostOrItsObject()
    {
        new SceneObject("left").Add<Tracer>();
        var area = Scenes.Create("area");
        var inArea = new SceneObject("area");
        Scenes.Move(inArea, area);
        inArea.Add<Tracer>();
        var gone = new SceneObject("gone");
        gone.Destroy();
        Assert.False(gone.Add<Tracer>().Exists());
        Trace.Clear();

        // Dispose follows without a step in between, yet the hooks of the unloaded scene must come
        // first, and only once.
        Scenes.UnloadAsync(area);
        Host.Dispose();
        Expect("area SwitchedOff", "area Removed", "left SwitchedOff", "left Removed");
    }

    private static void Expect(params string[] expected)
    {
        Assert.Equal(expected, Trace);
        Trace.Clear();
    }

    private sealed class Tracer : ScriptComponent
    {
        protected override void Wake() => Note("Wake");

        protected override void Begin() => Note("Begin");

        protected override void SwitchedOn() => Note("SwitchedOn");

        protected override void SwitchedOff() => Note("SwitchedOff");

        protected override void Removed() => Note("Removed");

        protected override void EachFrame() => Note("EachFrame");

        protected override void EachFrameLate() => Note("EachFrameLate");

        private void Note(string hook) => Trace.Add($"{Name} {hook}");
    }
}
