/*
 * Plays one nursery rhyme from start to end as a coroutine. It loads the list of rhymes, sets up
 * the stage of the named one, and gives the main camera the view of the stage's own. Mouths and
 * words are then tied to the stage's timeline before it plays, and the mouths are stepped by hand
 * until it stops.
 */
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Assets.Activities;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Gallery;

/// <summary>Three children sing and dance a rhyme, as in "rhyme-FiveLittleDucks", and its words light up.</summary>
public sealed class Rhyme(string name) : SpokenScene
{
    private const string Mouth = "kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonMouthOverlay";

    public override float ShotAfter => 14;

    protected override IEnumerator Show()
    {
        var scope = Client.GlobalScope.Instance!;
        NurseryRhymeSO rhymes = null!;
        yield return Asset.LoadAsync<NurseryRhymeSO>(NurseryRhyme.NurseryRhymeSO, scope, loaded => rhymes = loaded);
        // Names and stages are matched by index, so both lists must keep the same order. An
        // unknown name gives -1 and fails here.
        var stage = rhymes.IncludedRhymePhysicals[rhymes.IncludedRhymeNames.IndexOf(name)].Instantiate(new Vector3(1000, 0, 0));
        // The canvas shows what the main camera sees.
        var (main, eye) = (Camera.Main!, stage.Find("Camera")!.Get<Camera>()!);
        main.Transform.Position = eye.Transform.Position;
        main.Transform.Rotation = eye.Transform.Rotation;
        (main.FieldOfView, main.Clear, main.Background) = (eye.FieldOfView, eye.Clear, eye.Background);
        eye.Enabled = false;
        var timeline = stage.Get<TimelineDirector>()!;
        // One animator for each child object whose name starts with "Kid". The loop below finds
        // them as "Kid 1", "Kid 2" and so on, so the numbers must have no gaps.
        var mouths = stage.Transform.Children.Where(static child => child.Name.StartsWith("Kid", System.StringComparison.Ordinal)).Select(_ => new ModelTextureAnimator(scope)).ToArray();
        for (var i = 0; i < mouths.Length; i++)
        {
            mouths[i].AddMaterialGroup(typeof(MouthShapes), "Mouth");
            mouths[i].AddCurveFile(Client.Assets.World.Physicals.Actors_.Player.MouthCurves);
            // The textures and curves asked for above must be there before the mouth is bound to
            // its drawer.
            yield return mouths[i].WaitUntilLoaded();
            mouths[i].SetTimelineWithSpecificTrack(timeline, "Animation Track Kid", i);
            mouths[i].Bind(stage.Find($"Kid {i + 1}/{Mouth}")!.Get<Drawer>()!, typeof(MouthShapes), Client.Assets.World.Physicals.Actors_.Player.MouthCurves);
        }

        var words = new KaraokeSubtitleUI(scope, stage.Get<TextAssetAttacher>()!.TextAssets[0].Text, AssArgType.Content);
        yield return words.Load();
        words.Instantiate();
        words.Subscribe(timeline);
        timeline.Play();
        while (timeline.State == DirectorState.Playing)
        {
            foreach (var mouth in mouths)
                mouth.Step();
            yield return null;
        }
    }
}
