/*
 * Checks how JSON sources become scene objects and data assets, how copies relate to their source,
 * and how faults are reported. The constructor defines a layer and puts a note, a hat and the
 * template Blob into the content. Tests add sources of their own with ContentPack.Put, load them
 * and inspect the instances. Faulty sources do not throw: their warnings collect in a log that
 * TakeLog returns, while ContentCheck.Run gives the faults as a list.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Content;

public sealed class TemplateTests : EngineTest
{
    private const string Blob = """
        {
          "name": "Blob", "layer": "INTERACT", "position": [1, 2, 3],
          "components": [
            { "type": "TemplateTestComponent", "carryAtBone": "@Rig/Hand", "_hats": ["@Hats/Cap", "@Hats/Bow"], "Lamp": "@Rig",
              "_note": "Words/Note", "_size": { "width": 2, "Tint": "#FF0000" }, "Mood": "happy", "_speed": 1.5 }
          ],
          "children": [
            { "name": "Rig", "components": [ { "type": "Light", "strength": 3 } ], "children": [
                { "name": "Hand", "position": [0.2, 0.6, 0], "rotation": [0, 90, 0] } ] },
            { "name": "Hats", "children": [ { "template": "World/Hats/Cap", "name": "Cap" }, { "name": "Bow", "active": false } ] }
          ]
        }
        """;

    public TemplateTests()
    {
        // Blob names this layer, the note and the hat, so they are defined before a test loads it.
        // An unknown layer or note costs a warning, as a test below shows.
        Layers.Define([new(10, "INTERACT")]);
        ContentPack.Put<TextAsset>("Words/Note", "hello");
        ContentPack.Put<ObjectTemplate>("World/Hats/Cap", """{ "name": "Hat", "tag": "hat", "children": [ { "name": "Feather" } ] }""");
        ContentPack.Put<ObjectTemplate>("World/Blob", Blob);
    }

    [Fact]
    public void TemplateOverridesAndExtendsTheTemplateNestedInIt()
    {
        ContentPack.Put<ObjectTemplate>("World/Lamp", """
            { "name": "Lamp", "children": [ { "name": "Bulb", "components": [ { "type": "Light", "strength": 1 } ], "children": [ { "name": "Glow" } ] } ] }
            """);
        // Bulb also exists in Lamp, so the two are merged: the strength goes from 1 to 3, the
        // scale is added and Glow stays. Moth is not in Lamp, so both entries become new children,
        // though they share a name.
        ContentPack.Put<ObjectTemplate>("World/Street", """
            { "name": "Street", "children": [
                { "template": "World/Lamp", "children": [
                    { "name": "Bulb", "components": [ { "type": "Light", "strength": 3 } ], "scale": 2 }, { "name": "Moth" }, { "name": "Moth" } ] } ] }
            """);
        var lamp = ContentPack.Load<ObjectTemplate>("World/Street")!.Instantiate().Find("Lamp")!;
        Assert.Equal(["Bulb", "Moth", "Moth"], lamp.Transform.Children.Select(static child => child.Name));
        Assert.Equal(3, lamp.Find("Bulb")!.Get<Light>()!.Strength);
        Assert.Equal(2, lamp.Find("Bulb")!.Transform.LocalScale.X);
        Assert.NotNull(lamp.Find("Bulb/Glow"));
        // The override belongs to Street alone and must not reach the template it was applied to.
        Assert.Equal(1, ContentPack.Load<ObjectTemplate>("World/Lamp")!.Root.Find("Bulb")!.Get<Light>()!.Strength);
    }

    [Fact]
    public void TemplateWithTwoComponentsOfATypeBuildsAndOverridesBoth()
    {
        ContentPack.Put<ObjectTemplate>("World/Cow", """
            { "components": [ { "type": "BoxCollider", "size": [1, 1, 1] }, { "type": "BoxCollider", "size": [2, 2, 2] } ] }
            """);
        // Components of one type are matched by their order. The first entry changes nothing and
        // keeps 1, the second turns 2 into 3, and the third has no counterpart, so it becomes a
        // new collider with the default size of 1.
        ContentPack.Put<ObjectTemplate>("World/Calf", """
            { "template": "World/Cow", "components": [ { "type": "BoxCollider" }, { "type": "BoxCollider", "size": [3, 3, 3] }, { "type": "BoxCollider" } ] }
            """);
        Assert.Equal([1, 2], SizesIn("World/Cow"));
        Assert.Equal([1, 3, 1], SizesIn("World/Calf"));

        static IEnumerable<float> SizesIn(string path) =>
            ContentPack.Load<ObjectTemplate>(path)!.Instantiate().GetAll<BoxCollider>().Select(static box => box.Size.X);
    }

    [Fact]
    public void TemplateInstanceIsBuiltAsItsSourceDescribes()
    {
        var blob = ContentPack.Load<ObjectTemplate>("World/Blob")!.Instantiate();
        Assert.Equal("Blob(Clone)", blob.Name);
        Assert.Equal(10, blob.Layer);
        Assert.Equal(new Vector3(1, 2, 3), blob.Transform.Position);
        Assert.Equal(3, blob.Find("Rig")!.Get<Light>()!.Strength);
        Assert.Equal(90, blob.Find("Rig/Hand")!.Transform.LocalEuler.Y, 0.001f);
        // Cap is the nested template under a new name. It keeps the tag and the child that its own
        // source gives it.
        Assert.Equal("hat", blob.Find("Hats/Cap/Feather")!.Transform.Parent!.SceneObject.Tag);

        var component = blob.Get<TemplateTestComponent>()!;
        Assert.Equal("hello", component.Note.Text);
        Assert.Equal(2, component.Size.Width);
        Assert.Equal(Color.FromHex("#FF0000"), component.Size.Tint);
        Assert.Equal(TemplateTestMood.Happy, component.Mood);
        Assert.Equal(1.5f, component.Speed);
    }

    [Fact]
    public void TemplateInstanceTakesTheGivenPositionAndRotation()
    {
        // The given position replaces the authored one of (1, 2, 3) and is not added to it.
        var blob = ContentPack.Load<ObjectTemplate>("World/Blob")!.Instantiate(new Vector3(5, 0, 0), Rotations.FromEuler(0, 90, 0));
        Assert.Equal(new Vector3(5, 0, 0), blob.Transform.Position);
        Assert.Equal(90, blob.Transform.LocalEuler.Y, 0.001f);
    }

    [Fact]
    public void TemplateInstancesHaveTheirOwnListsAndReferToTheirOwnObjects()
    {
        var template = ContentPack.Load<ObjectTemplate>("World/Blob")!;
        var first = template.Instantiate();
        var second = template.Instantiate();

        // Covers two instances of one template and a clone of an instance, since both ways of
        // copying must turn references towards the copy's own children.
        var components = new[] { first, second, second.Clone() }.Select(static copy => copy.Get<TemplateTestComponent>()!).ToArray();
        foreach (var component in components)
        {
            Assert.Same(component.SceneObject.Find("Rig/Hand")!.Transform, component.CarryAtBone);
            Assert.Equal([component.SceneObject.Find("Hats/Cap")!, component.SceneObject.Find("Hats/Bow")!], component.Hats);
            Assert.Same(component.SceneObject.Find("Rig")!.Get<Light>(), component.Lamp);
            Assert.Equal(1, component.WakeCount);
        }

        // Assets are shared between instances, while nested values and lists belong to one
        // instance. Clearing the first list therefore leaves the two hats of the second.
        Assert.Same(components[0].Note, components[1].Note);
        Assert.NotSame(components[0].Size, components[1].Size);
        components[0].Hats.Clear();
        Assert.Equal(2, components[1].Hats.Count);
    }

    [Fact]
    public void ClonedComponentKeepsAuthoredValuesButNoRuntimeState()
    {
        var original = new SceneObject("a");
        original.Transform.SetParent(new SceneObject("parent").Transform);
        var component = original.Add<TemplateTestComponent>();
        component.Mood = TemplateTestMood.Happy;
        // The handler throws, so the call of Change on the copy would fail the test if the
        // subscription had been cloned.
        component.Changed += static () => throw new InvalidOperationException("Subscriptions stay behind.");
        component.State = new TemplateTestState();
        // The parent lies outside the cloned object and has no counterpart in the copy, so the
        // reference must go on pointing to the parent itself.
        component.CarryAtBone = original.Transform.Parent;

        var copy = original.Clone().Get<TemplateTestComponent>()!;
        copy.Change();

        Assert.Same(original.Transform.Parent, copy.Transform.Parent);
        Assert.Same(component.CarryAtBone, copy.CarryAtBone);
        Assert.Equal(TemplateTestMood.Happy, copy.Mood);
        Assert.Null(copy.State);
        // The copy counts its own waking from zero and does not continue the count of the
        // original.
        Assert.Equal(1, copy.WakeCount);
    }

    /// <summary>
    /// Each source holds one fault and a Light of strength 2. The light shows that the rest of the
    /// template is still built, and the second argument is a text that the warning must contain.
    /// </summary>
    [Theory]
    [InlineData("""{ "components": [ { "type": "Nonsense" }, { "type": "Light", "strength": 2 } ] }""", "\"Nonsense\"")]
    [InlineData("""{ "components": [ { "type": "Light", "brightness": 1, "strength": 2 } ] }""", "\"brightness\"")]
    [InlineData("""{ "components": [ { "type": "Light", "colour": 7, "strength": 2 } ] }""", "colour")]
    [InlineData("""{ "children": { "name": "Alone" }, "components": [ { "type": "Light", "strength": 2 } ] }""", "a list of objects")]
    [InlineData("""{ "layer": "Nowhere", "components": [ { "type": "Light", "strength": 2 } ] }""", "\"Nowhere\"")]
    [InlineData("""{ "components": [ { "type": "TemplateTestComponent", "CarryAtBone": "@No/Such" }, { "type": "Light", "strength": 2 } ] }""", "@No/Such")]
    [InlineData("""{ "components": [ { "type": "TemplateTestComponent", "_note": "No/Such" }, { "type": "Light", "strength": 2 } ] }""", "No/Such")]
    public void InvalidValueInATemplateIsSkippedWithOneWarning(string source, string mentioned)
    {
        ContentPack.Put<ObjectTemplate>("Test/Odd", source);
        var copy = ContentPack.Load<ObjectTemplate>("Test/Odd")!.Instantiate();

        Assert.Equal(2, copy.Get<Light>()!.Strength);
        // Assert.Single returns the only entry and fails when there is none or more than one, so
        // it also checks the count.
        Assert.Contains(mentioned, Assert.Single(TakeLog()));
    }

    [Fact]
    public void MissingAssetGivesOnePlaceholderAndOneWarning()
    {
        var request = ContentPack.LoadAsync<ObjectTemplate>("No/Such");
        // The path differs from the first in case and slash but means the same asset, so both
        // requests share one placeholder and one warning.
        var again = ContentPack.LoadAsync<ObjectTemplate>(@"no\such");
        Assert.False(request.IsDone);
        Host.Step();
        Assert.True(request.IsDone);
        Assert.Same(request.Asset, again.Asset);
        Assert.NotNull(request.Asset.Instantiate().Get<Renderer>());
        // Loading at once gives null and no placeholder. It adds no warning either, as the log at
        // the end shows.
        Assert.Null(ContentPack.Load<ObjectTemplate>("No/Such"));

        // The warning is given once per path and type, so asking for another type brings a second
        // one.
        var anything = ContentPack.LoadAsync<EngineObject>("No/Such");
        Host.Step();
        Assert.True(anything.IsDone);
        const string Warning = "Asset No/Such either doesn't exist, or it's not of the type: ";
        Assert.Equal([Warning + "ObjectTemplate", Warning + "EngineObject"], TakeLog());
    }

    [Fact]
    public void TemplateThatContainsItselfStillFinishesLoading()
    {
        // A and B contain each other without end. The test leaves open how deep the nesting goes
        // and only demands that loading ends, gives usable templates and logs something.
        ContentPack.Put<ObjectTemplate>("A", """{ "children": [ { "template": "B" } ] }""");
        ContentPack.Put<ObjectTemplate>("B", """{ "children": [ { "template": "A" } ] }""");
        var requests = new[] { ContentPack.LoadAsync<ObjectTemplate>("A"), ContentPack.LoadAsync<ObjectTemplate>("B") };
        Host.Step();
        Assert.All(requests, static request => Assert.NotNull(request.Asset.Instantiate()));
        Assert.NotEmpty(TakeLog());
    }

    [Fact]
    public void AuthoredAssetIsLoadedAsItsOwnClass()
    {
        // The asset is put in under its base class, and "type" in the source picks the class that
        // is created.
        ContentPack.Put<AuthoredAsset>("Data/Clouds", """
            { "type": "TemplateTestAsset", "Strength": 0.6, "_direction": [1, 0], "Names": { "happy": "Sun" }, "Notes": ["Words/Note"] }
            """);
        var clouds = ContentPack.Load<TemplateTestAsset>("Data/Clouds")!;
        Assert.Equal(0.6f, clouds.Strength);
        Assert.Equal(new Vector2(1, 0), clouds.Direction);
        // The source has no name, so the asset takes the last part of its path.
        Assert.Equal("Clouds", clouds.Name);
        Assert.Equal("Sun", clouds.Names[TemplateTestMood.Happy]);
        Assert.Equal("hello", clouds.Notes.Single().Text);
        // Another case and the base class still give the very same object, whereas an unrelated
        // class gives null.
        Assert.Same(clouds, ContentPack.Load<AuthoredAsset>("data/clouds"));
        Assert.Null(ContentPack.Load<OtherTemplateTestAsset>("Data/Clouds"));
    }

    [Fact]
    public void ContentCheckReportsEveryFaultWithItsFile()
    {
        // The clip only has to be present: the player that names it causes no fault below.
        ContentPack.Put<AudioClip>("World/Chime", [1, 2, 3]);
        ContentPack.Put<ObjectTemplate>("World/Bad", """
            {
              "components": [
                { "type": "SoundPlayer", "clip": "World/Chime" }, { "type": "SoundPlayer", "clip": "No/Such" },
                { "type": "TemplateTestComponent", "CarryAtBone": "@Nowhere" } ],
              "children": [ { "template": "World/Worse" }, { "size": 1 },
                { "components": [ { "type": "UiImage", "kind": "Slised" } ] } ]
            }
            """);
        // The scene contains World/Bad, whose faults must still be listed only once and under its
        // own name.
        ContentPack.Put<SceneTemplate>("World/Scene", """
            {
              "environment": { "sun": { "color": "#FFFFFF" } },
              "roots": [ { "template": "World/Bad" }, { "template": "World/Blob" } ]
            }
            """);

        Assert.Equal(
            [
                "World/Bad, line 3: there is no AudioClip at \"No/Such\"",
                "World/Bad, line 5: there is no ObjectTemplate at \"World/Worse\"",
                "World/Bad, line 5: an object has no \"size\"",
                "World/Bad, line 6: \"Slised\" is none of these: Simple, Sliced, Tiled, Filled",
                "World/Scene, line 2: \"sun\" has no \"color\"",
                "World/Bad: there is no Transform at \"@Nowhere\"",
            ],
            ContentCheck.Run().Select(static fault => fault.ToString()));
    }
}
