/*
 * Checks the callbacks of components from creation to destruction, and what remains usable or
 * alive after an object, scene, host or texture has gone. Each Tracer records its object's name
 * and the callback in the static Trace. AssertAndClear compares that list, order included, and
 * empties it for the next stage of the test.
 */
using System.Collections.Generic;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class ObjectLifetimeTests : EngineTest
{
    /// <summary>
    /// Shared by the tests and their tracers, which know nothing of the test instance. xUnit runs
    /// the tests of one class one after the other, and the constructor drops what an earlier one
    /// left.
    /// </summary>
    private static readonly List<string> Trace = [];

    public ObjectLifetimeTests() => Trace.Clear();

    [Fact]
    public void ScriptComponentCallbacksRunInOrder()
    {
        var parent = new SceneObject("p");
        parent.Add<Tracer>();
        var child = new SceneObject("c");
        child.Transform.SetParent(parent.Transform);
        child.Add<Tracer>();
        // The parent's entries come first because its tracer was added first; each Add wakes its
        // component at once.
        Trace.AssertAndClear("p Wake", "p SwitchedOn", "c Wake", "c SwitchedOn");

        Host.Step();
        Trace.AssertAndClear("p Begin", "c Begin", "p EachFrame", "c EachFrame", "p EachFrameLate", "c EachFrameLate");

        parent.Active = false;
        Host.Step();
        // Although a frame has passed, there are only the entries of the switch-off: inactive
        // components get no EachFrame.
        Trace.AssertAndClear("p SwitchedOff", "c SwitchedOff");

        parent.Active = true;
        // Wake is missing here, because it isn't repeated when an object becomes active again.
        Trace.AssertAndClear("p SwitchedOn", "c SwitchedOn");

        parent.Destroy();
        parent.Destroy();
        // Every SwitchedOff comes before the first Removed, so a component is removed only when
        // the whole tree is off. The second Destroy adds nothing.
        Trace.AssertAndClear("p SwitchedOff", "c SwitchedOff", "p Removed", "c Removed");
        Assert.False(child.Exists());
        Assert.Null(SceneObject.FindActive("p"));
    }

    [Fact]
    public void ComponentsBelowAnInactiveObjectWakeWhenItIsActivated()
    {
        // The parent must be inactive before the child joins it, or Add would wake the tracer
        // straight away.
        var parent = new SceneObject("p") { Active = false };
        var child = new SceneObject("c");
        child.Transform.SetParent(parent.Transform);
        child.Add<Tracer>();
        Trace.AssertAndClear();
        parent.Active = true;
        Trace.AssertAndClear("c Wake", "c SwitchedOn");
    }

    [Fact]
    public void DestroyedTexturesCanStillBeReadAndWritten()
    {
        foreach (var texture in new[] { new Texture(2, 2), new RenderTexture(2, 2) })
        {
            texture.Destroy();
            // Pixel (1, 1) is the last one of a 2 × 2 texture. Writing, applying and reading must
            // all work after Destroy, for plain and render textures alike.
            texture.SetPixel(1, 1, Color.White);
            texture.Apply();
            Assert.Equal(Color.White, texture.GetPixel(1, 1));
        }
    }

    [Fact]
    public void DestroyChildrenDestroysEveryChild()
    {
        var parent = new SceneObject("p");
        SceneObject[] children = [new("a"), new("b"), new("c")];
        foreach (var child in children)
            child.Transform.SetParent(parent.Transform);
        parent.DestroyChildren();
        Assert.Equal(0, parent.Transform.ChildCount);
        // The count alone would also be 0 if the children had only been detached, so each one is
        // checked as well.
        Assert.DoesNotContain(children, static child => child.Exists());
    }

    [Fact]
    public void ComponentsDoNotOutliveTheirHostSceneOrObject()
    {
        var area = Scenes.Create("area");
        var inArea = new SceneObject("area");
        Scenes.Move(inArea, area);
        inArea.Add<Tracer>();
        var destroyed = new SceneObject("destroyed");
        destroyed.Destroy();
        // Add on a destroyed object still returns a component, but one that doesn't exist.
        Assert.False(destroyed.Add<Tracer>().Exists());
        Trace.Clear();

        Scenes.UnloadAsync(area);
        // The step lets the unloading finish while the host lives on, so these entries can't come
        // from Dispose.
        Host.Step();
        Trace.AssertAndClear("area SwitchedOff", "area Removed");

        // Made after the unloading, so that only the end of the host can remove it.
        new SceneObject("left").Add<Tracer>();
        Trace.Clear();
        Host.Dispose();
        Trace.AssertAndClear("left SwitchedOff", "left Removed");
    }

    private sealed class Tracer : ScriptComponent
    {
        protected override void Wake() => Record("Wake");

        protected override void Begin() => Record("Begin");

        protected override void SwitchedOn() => Record("SwitchedOn");

        protected override void SwitchedOff() => Record("SwitchedOff");

        protected override void Removed() => Record("Removed");

        protected override void EachFrame() => Record("EachFrame");

        protected override void EachFrameLate() => Record("EachFrameLate");

        private void Record(string callback) => Trace.Add($"{Name} {callback}");
    }
}
