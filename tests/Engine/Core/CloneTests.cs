/*
 * Checks that components survive both ways of copying: cloning a scene object and instantiating a
 * template made from it. TemplateOf wraps a living object as a template, so no JSON source is
 * needed. The tests compare the copy with its original: the component types, the settings and
 * references, and the layout under a parent of another size.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Animation;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class CloneTests : EngineTest
{
    [Fact]
    public void EveryEngineComponentCanBeClonedAndInstantiatedFromATemplate()
    {
        // The types come from the engine's assembly by reflection, so a new public component is
        // tested without a change here. Transform is left out because a scene object already has
        // one.
        var types = typeof(Component).Assembly.GetTypes()
            .Where(static type => type.IsPublic && !type.IsAbstract && type.IsSubclassOf(typeof(Component)) && type != typeof(Transform));
        foreach (var type in types)
        {
            var original = new SceneObject(type.Name);
            original.Add(type);
            var template = TemplateOf(original);
            foreach (var copy in new[] { template.Instantiate(), original.Clone() })
                Assert.Equal(original.Components.Select(static part => part.GetType()), copy.Components.Select(static part => part.GetType()));
        }

        // Nothing is asserted afterwards: a frame simply has to run through with the originals and
        // copies in place.
        Host.Step();
    }

    [Fact]
    public void ClonedComponentsKeepTheirSettingsAndReferToClonedObjects()
    {
        var original = new SceneObject("original");
        var bone = new SceneObject("bone");
        bone.Transform.SetParent(original.Transform);
        var skin = original.Add<SkinnedMeshRenderer>();
        skin.Bones = [bone.Transform];
        skin.SharedMaterials.Add(new Material(Shader.Find("Unlit")!));
        original.Add<VirtualCamera>().Lens.FieldOfView = 33;
        var clip = original.Add<ClipPlayer>().Add(TestAnimations.Slide("Slide", seconds: 4, from: 0, to: 4), "Slide");
        clip.Enabled = true;
        // The slide goes from 0 to 4 in 4 seconds, so the position equals the time. The copy is
        // made at 2 and the original then moves on to 3. If they shared their state, the copy
        // would be sampled at 3.
        clip.Time = 2;

        var copy = original.Clone();
        clip.Time = 3;

        // The bone was cloned along, so the copy uses its own. The material is an asset and stays
        // shared.
        Assert.Same(copy.Find("bone")!.Transform, copy.Get<SkinnedMeshRenderer>()!.Bones.Single());
        Assert.Same(skin.SharedMaterial, copy.Get<SkinnedMeshRenderer>()!.SharedMaterials.Single());
        Assert.Equal(33, copy.Get<VirtualCamera>()!.Lens.FieldOfView);
        copy.Get<ClipPlayer>()!.Sample();
        Assert.Equal(2, copy.Transform.LocalPosition.X);
    }

    [Fact]
    public void InstantiatedUiRectKeepsItsOffsetsInAParentOfAnotherSize()
    {
        var wide = Element("wide", null);
        wide.SizeDelta = new Vector2(400, 100);
        var element = Element("element", wide);
        // The element stretches with its parent, less 10 on one side and 20 on the other. That
        // makes 370 by 70 in the wide parent and 170 by 70 in the narrow one, where a copied size
        // would be wrong.
        element.AnchorMin = Vector2.Zero;
        element.AnchorMax = Vector2.One;
        element.OffsetMin = new Vector2(10);
        element.OffsetMax = new Vector2(-20);
        var narrow = Element("narrow", null);
        narrow.SizeDelta = new Vector2(200, 100);

        var copy = TemplateOf(element.SceneObject).Instantiate(parent: narrow.Transform).Get<UiRect>()!;
        Host.Step();

        Assert.Equal(new Vector2(10), copy.OffsetMin);
        Assert.Equal(new Vector2(-20), copy.OffsetMax);
        Assert.Equal(new Vector2(170, 70), copy.Size);
    }

    /// <summary>
    /// The copying happens inside the delegate, so the original must still exist when the template
    /// is built.
    /// </summary>
    private static ObjectTemplate TemplateOf(SceneObject original) => new(original.Name, scene => ObjectCopier.Copy(original, scene, null));

    private static UiRect Element(string name, UiRect? parent)
    {
        var sceneObject = new SceneObject(name);
        sceneObject.Transform.SetParent(parent?.Transform, keepWorld: false);
        return sceneObject.Add<UiRect>();
    }
}
