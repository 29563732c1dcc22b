/*
 * Checks how scenes are loaded, found, unloaded and replaced, and which environment applies. The
 * constructor puts the scene World.CNY into the content before each test. Loading is asynchronous:
 * LoadAsync only starts it, and one Host.Step completes it, which the helpers Load and
 * ReplaceScene do in one go. Load adds the scene to those already there, while ReplaceScene
 * removes the others.
 */
using System;
using System.Linq;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Content;

public sealed class SceneTests : EngineTest
{
    private static readonly Guid Door = new("5f0c2d1e-0a4b-4c1d-9a55-0c5b3f2f6b10");

    public SceneTests()
    {
        // Level refers to Doors/Front although Doors comes after it in the list, so the reference
        // can only be resolved once both roots exist. With two dollar signs, only double braces
        // insert a value, and the single braces of the JSON stay as they are.
        ContentPack.Put<SceneTemplate>("Areas/World.CNY", $$"""
            {
              "environment": { "ambient": "#9FB6D8", "fog": { "from": 60, "to": 300 } },
              "roots": [
                { "name": "Level", "components": [ { "type": "TemplateTestComponent", "CarryAtBone": "@Doors/Front" } ] },
                { "name": "Doors", "children": [ { "name": "Front", "guid": "{{Door}}" } ] }
              ]
            }
            """);
    }

    /// <summary>
    /// A bare name, a content path and a project path with folder prefix and extension must lead to
    /// the same scene.
    /// </summary>
    [Theory]
    [InlineData("World.CNY")]
    [InlineData("Areas/World.CNY")]
    [InlineData("Assets/Resources/Areas/World.CNY.scene")]
    public void SceneIsLoadedByNameOrPathAndItsComponentsAreAwake(string nameOrPath)
    {
        var operation = Scenes.LoadAsync(nameOrPath);
        Assert.False(operation.IsDone);
        Host.Step();
        Assert.True(operation.IsDone);
        Assert.Same(operation.Scene, Scenes.Find("World.CNY"));
        Assert.Equal(["Level", "Doors"], operation.Scene!.Roots.Select(static root => root.Name));

        var component = SceneObject.AllOf<TemplateTestComponent>().Single();
        Assert.Equal(1, component.WakeCount);
        // The same object is reached in two ways, by its guid and by the path written in the
        // template.
        Assert.Same(new GuidReference(Door.ToString()).Object, component.CarryAtBone!.SceneObject);
    }

    [Fact]
    public void SceneCanBeLoadedAgainWhileItUnloads()
    {
        var reference = new GuidReference(Door);
        Assert.Null(reference.Object);
        var first = Load();
        var old = reference.Object;

        var unloading = Scenes.UnloadAsync(first);
        // No frame has run since UnloadAsync, yet the scene, its objects and its guid can no
        // longer be found.
        Assert.Null(Scenes.Find("World.CNY"));
        Assert.Null(SceneObject.FindActive("Level"));
        Assert.Null(reference.Object);

        // The single step inside Load finishes both the unloading and the second loading, so the
        // guid is free for the new door.
        var second = Load();
        Assert.True(unloading.IsDone);
        Assert.NotSame(first, second);
        // The variable still holds the old object, so it is asked whether it exists instead of
        // being compared with null.
        Assert.False(old.Exists());
        Assert.True(reference.Object.Exists());
        Assert.Same(second, SceneObject.FindActive("Doors/Front")!.Scene);
    }

    [Fact]
    public void SceneEnvironmentComesFromTheActiveSceneOrElseTheLatestVisibleOne()
    {
        Assert.Same(SceneEnvironment.Default, Scenes.Environment);
        var area = Load();
        Assert.Equal(60, Scenes.Environment.FogFrom);
        ContentPack.Put<SceneTemplate>("Areas/Cave", """{ "environment": { "fog": { "from": 5, "to": 20 } }, "roots": [ { "name": "Rocks" } ] }""");
        Scenes.LoadAsync("Cave");
        Host.Step();
        Assert.Equal(5, Scenes.Environment.FogFrom);
        // A scene counts as visible while it has an active root. Hiding Rocks hides the whole
        // Cave, so the fog goes from 5 back to the 60 of World.CNY.
        SceneObject.FindActive("Rocks")!.Active = false;
        Assert.Equal(60, Scenes.Environment.FogFrom);
        foreach (var root in area.Roots)
            root.Active = false;
        Assert.Same(SceneEnvironment.Default, Scenes.Environment);
        // The roots of this scene are still inactive: being the active scene is enough for its
        // environment to apply.
        Scenes.Active = area;
        Assert.Equal(60, Scenes.Environment.FogFrom);
    }

    [Fact]
    public void SceneIsLoadedWithoutTheWrongPartsOfItsEnvironment()
    {
        ContentPack.Put<SceneTemplate>("Areas/Plain", """
            {
              "environment": {
                "sun": "#FFF2DB",
                "fog": { "from": 60 }
              },
              "roots": [ { "name": "Ground" } ]
            }
            """);
        Scenes.LoadAsync("Plain");
        Host.Step();
        Assert.Equal(60, Scenes.Environment.FogFrom);
        Assert.Contains("line 3", Assert.Single(TakeLog()));
    }

    [Fact]
    public void KeptSceneObjectsSurviveLoadingAnotherScene()
    {
        var kept = new SceneObject("kept");
        var other = new SceneObject("other");
        Scenes.Keep(kept);
        var scene = ReplaceScene();
        Assert.Equal([scene], Scenes.Loaded);
        Assert.Same(scene, Scenes.Active);
        Assert.Same(kept, SceneObject.FindActive("kept"));
        Assert.False(other.Exists());
    }

    [Fact]
    public void ObjectCreatedWhileItsSceneIsReplacedBelongsToTheNewScene()
    {
        // Removed runs while the old scene is being taken down, and an object made at that moment
        // must not vanish with it.
        new SceneObject("other").Add<SpawnOnRemoval>();
        Assert.Same(ReplaceScene(), SceneObject.FindActive("spawned")!.Scene);
    }

    private Scene Load()
    {
        var operation = Scenes.LoadAsync("World.CNY");
        // The scene is read only after this step, because the operation is not done before it.
        Host.Step();
        return operation.Scene!;
    }

    private Scene ReplaceScene()
    {
        var operation = Scenes.LoadAsync("World.CNY", additive: false);
        Host.Step();
        return operation.Scene!;
    }

    private sealed class SpawnOnRemoval : ScriptComponent
    {
        protected override void Removed() => _ = new SceneObject("spawned");
    }
}
