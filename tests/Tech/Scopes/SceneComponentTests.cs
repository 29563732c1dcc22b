/*
 * Exercises small scene components by building them in code, stepping frames with a chosen length,
 * and comparing the resulting state. The tests share no fields, but some touch static state such
 * as LightMap.All, ContentPack and the list pool, so what they leave there can reach later tests.
 * Where a component does its work during a frame, the setup has to be complete before Frames is
 * called, and the assertions hold only for that number and length of frames.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using EngineWidgets;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class SceneComponentTests : HostTestBase
{
    [Fact]
    public void ListenersMayLeaveWhileTheyAreCalled()
    {
        var seen = new List<string>();
        var trigger = new SceneObject().Add<AnimationEventTrigger>();
        // Once removes itself while the trigger is still going through its listeners, and the
        // listener after it must still be called in that same round. So the first "step" yields
        // both entries and the second only "always step".
        trigger.AddEventTriggerListener("step", Once);
        trigger.AddEventTriggerListener("step", key => seen.Add("always " + key));
        trigger.AnimationTriggerEvent("nothing");
        trigger.AnimationTriggerEvent("step");
        trigger.AnimationTriggerEvent("step");
        // Without a listener argument the whole key is cleared, so the third "step" adds nothing.
        trigger.RemoveEventTriggerListener("step");
        trigger.AnimationTriggerEvent("step");
        Assert.Equal(["once", "always step", "always step"], seen);

        void Once(string key)
        {
            seen.Add("once");
            trigger.RemoveEventTriggerListener(key, Once);
        }
    }

    [Theory]
    [InlineData(InsideLine.AnchorType.Bottom, 0, 0, 400, 10)]
    [InlineData(InsideLine.AnchorType.Top, 0, 190, 400, 200)]
    [InlineData(InsideLine.AnchorType.Left, 0, 0, 10, 200)]
    [InlineData(InsideLine.AnchorType.Right, 390, 0, 400, 200)]
    public void ALineLiesInsideOneSideAndGrowsWithIt(InsideLine.AnchorType anchor, float left, float bottom, float right, float top)
    {
        var parent = new SceneObject("Parent").Add<UiRect>();
        parent.Pivot = Vector2.Zero;
        parent.Size = new Vector2(100, 200);
        var line = new SceneObject("Line").Add<InsideLine>();
        line.Transform.SetParent(parent.Transform, keepWorld: false);
        // The anchor is applied while the parent is 100 wide, and the parent grows to 400 only
        // afterwards. The line must follow by its anchors: on the right side it then spans x 390
        // to 400, still 10 thick.
        line.ApplyAnchor(anchor);
        parent.Size = new Vector2(400, 200);
        // Corners 0 and 2 are the lower left and the upper right, which together fix the whole
        // rectangle.
        Assert.Equal([new Vector3(left, bottom, 0), new Vector3(right, top, 0)], new[] { line.UiRect.WorldCorners[0], line.UiRect.WorldCorners[2] });
    }

    [Fact]
    public void TheLightMapsOfASceneTakeThePlaceOfThoseThatNoAreaNeeds()
    {
        // The container finds its maps by the scene's name and an index from 0, so they have to be
        // in the content pack before the frame that loads them.
        var container = new SceneObject("Light").Add<LightmapContainer>();
        var maps = new[] { new Texture(1, 1), new Texture(1, 1) };
        for (var i = 0; i < maps.Length; i++)
            ContentPack.Put($"Areas/{container.SceneObject.Scene.Name}/Lightmap-{i}_comp_light", maps[i]);
        container.NumberOfLightmaps = maps.Length;
        // One entry without a texture stands in the list beforehand. Afterwards exactly the two
        // new maps remain, in index order, so that entry was replaced and not kept in front of
        // them.
        LightMap.All = [new LightMap()];
        Frames(1);
        Assert.Equal(maps, LightMap.All.Select(static map => map.Color));
        // LightMap.All is static, so it is emptied here to keep the two textures away from other
        // tests.
        LightMap.All = [];
    }

    [Fact]
    public void ShadowsLieBelowWhatThrowsThemAndOutlinesAreAsWideInPixelsAsTheySay()
    {
        var corner = new UiVertex { Color = Color.White.WithAlpha(0.5f) };
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.ScaleFactor = 2;
        var picture = new SceneObject("Picture");
        picture.Transform.SetParent(canvas.Transform, keepWorld: false);

        var shadow = picture.Add<PixelPerfectShadow>();
        shadow.UseCustomColor = true;
        shadow.effectDistance = new Vector2(1000, -700);
        // The distance (1000, -700) is limited per axis to (600, -600). The copy comes before the
        // graphic, and its alpha is 0.25 because the corner itself has only 0.5.
        Assert.Equal([(600, -600, 0.25f), (0, 0, 0.5f)], Modify(shadow));

        var outline = picture.Add<PixelPerfectOutline>();
        outline.UseCustomColor = true;
        outline.useGraphicAlpha = false;
        // With a scale of 2, one pixel is 0.5 units, hence the four diagonal copies at plus and
        // minus 0.5.
        Assert.Equal([(0.5f, -0.5f, 0.5f), (0.5f, 0.5f, 0.5f), (-0.5f, -0.5f, 0.5f), (-0.5f, 0.5f, 0.5f), (0, 0, 0.5f)], Modify(outline));

        var list = CustomListPool<int>.Get();
        CustomListPool<int>.Release(list);
        // A second release of the same list must log one error and not store the list again.
        // Otherwise the two Get calls below would hand the same list to two users.
        CustomListPool<int>.Release(list);
        Assert.Single(TakeErrors());
        Assert.NotSame(CustomListPool<int>.Get(), CustomListPool<int>.Get());

        IEnumerable<(float, float, float)> Modify(UiMeshEffect effect)
        {
            var triangles = new List<UiVertex> { corner };
            effect.Modify(triangles);
            return triangles.Select(static vertex => (vertex.Position.X, vertex.Position.Y, vertex.Color.A));
        }
    }

    [Fact]
    public void ParticlesStopWhenAllAreThrownAndEndEarlyIfToldSo()
    {
        // The object stays inactive until the particle system and its controller are set up, so
        // the controller starts with the rate and lifetime given here.
        var thing = new SceneObject("Sparks") { Active = false };
        var system = thing.Add<ParticleSystem>();
        system.Rate = 100;
        system.StartLifetime = 2;
        var controller = thing.Add<ParticleSystemController>();
        thing.Active = true;
        controller.SetGenocideDuration(1);
        var completed = 0;
        controller.EmissionComplete += () => completed++;

        Frames(5, 0.1f);
        // Emission is still running after 0.5 seconds and has ended by 0.7, and the event is
        // raised just once.
        Assert.Equal(0, completed);
        Assert.Equal(3.55f, system.Duration);
        Frames(2, 0.1f);
        Assert.Equal(1, completed);
        Assert.False(system.Emission);
        Assert.Equal(2.55f, controller.TotalDuration);
        // At 100 particles a second, a little over half a second of emission gives about 55.
        Assert.InRange(system.Count, 45, 60);
        Assert.Contains(system.Particles.ToArray(), static particle => particle.Remaining > 2.1f);
        Frames(5, 0.1f);
        // Ageing alone would not get there: a particle with 3 seconds to live, thrown at 0.5,
        // would still have 2.3 left at 1.2. The limit of 2 shows that remaining lifetimes are cut.
        Assert.All(system.Particles.ToArray(), static particle => Assert.True(particle.Remaining <= 2));

        controller.ConfigureParticlesystem();
        // The lifetime of 2 plus the 1 from SetGenocideDuration makes 3. Configuring again must
        // not add that 1 a second time.
        Assert.Equal(3, system.StartLifetime.Max);
    }

    [Fact]
    public void AKeyInWordsFindsItsMember()
    {
        var key = new PrefabTypeObject("Client.Assets.Screens.TeacherPlatform.Common.Placeholder");
        Assert.Equal(Client.Assets.Screens.TeacherPlatform.Common.Placeholder, key.EnumObject);
        Assert.Null(new PrefabTypeObject("Client.Nonsense.Placeholder").EnumObject);
        Assert.Throws<ArgumentException>(static () => new PrefabTypeObject("Client.Assets.Screens.TeacherPlatform.Common.Nonsense"));
    }

    [Fact]
    public void ATextureThatRunsBeginsAnewAfterItsWholeLength()
    {
        var material = new Material(Shader.Find("ScrollingUVs")!);
        var scroll = new ScrollingUVsService(material, -0.02f, horizontal: true, vertical: false);
        Frames(1, 0.02f);
        // The offset grows by minus the speed, times the seconds, times 10: 0.02 * 0.02 * 10 =
        // 0.004.
        Assert.Equal(0.004f, material.GetFloat("_UMod"), 1e-6f);
        scroll.SetSpeed(-4);
        // At speed -4 a frame of 0.2 seconds moves the offset by 8, far past one length, and it
        // must still end between 0 and 1.
        Frames(1, 0.2f);
        Frames(1, 0.2f);
        Assert.InRange(material.GetFloat("_UMod"), 0, 1);
        scroll.Suspend();
        Assert.Equal(0, material.GetFloat("_UMod"));
        Assert.Equal(0, material.GetFloat("_VMod"));
    }
}
