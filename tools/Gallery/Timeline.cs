using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A timeline with a repeated clip, a pause, and a jump over another clip. The events are listed below it in their order.</summary>
public sealed class Timeline : GalleryScene
{
    private const string Controller = "World/Physicals/Actors/Player/StudentAnimController";
    private const float Left = -3.4f;
    private const float UnitsPerSecond = 0.62f;

    private static readonly (string Clip, double Start, double Length, string Colour)[] Programme =
    [
        ("Dance1", 0, 2, "#6CC5F0"), ("Wave_1", 2, 1.9, "#FFC94D"),
        ("Speech_Neutral1", 3.9, 2.1, "#FF8F6B"), ("Bed_Idle", 6, 3, "#B18AE8"), ("Cheer1", 9, 1.5, "#74CB5B"),
    ];

    private TimelineDirector _director = null!;
    private int _eventCount;

    public override float ShotAfter => 12.2f;

    public override void Build()
    {
        Picture.FlatCamera(5.4f);
        var clips = ContentPack.Load<AnimatorAsset>(Controller)!.Clips;
        var control = new ControlTrack();
        control.AddClip(new RoundsClip(3, 0, Report), 0, 2, "three rounds");
        control.AddClip(new PromptClip(Report), 4.4, 1.2, "prompt");
        control.AddMarker(6, "jump");
        var tracks = new TimelineTrack[] { control, new AnimationTrack(), new AnimationTrack(), new AnimationTrack() };
        foreach (var (name, start, length, colour) in Programme)
        {
            var clip = System.Linq.Enumerable.First(clips, clip => clip.Name == name);
            for (var i = 1; i < tracks.Length; i++)
                tracks[i].AddClip(new AnimationClipAsset(clip), start, length + (start < 9 ? 0.2 : 0), name);
            Toys.AddBlock(null, At(start + length / 2, -1.2f), new Vector3((float)length * UnitsPerSecond * 0.97f, 0.26f, 0.1f), colour);
            Picture.Label(name, At(start + length / 2, -1.2f) - Vector3.UnitZ, 0.15f);
        }

        var owner = new SceneObject("Director");
        owner.Add<SignalReactions>().Add("jump").Raised += () =>
        {
            Report("jump");
            _director.Time = 9;
        };
        _director = owner.Add<TimelineDirector>();
        _director.Timeline = new GameEngine.Timeline("Show", tracks);
        _director.Stopped += _ => Report("end");
        string[] shirts = ["#3E8EF0", "#EF6FA0", "#58B85C"];
        for (var i = 1; i < tracks.Length; i++)
        {
            var figure = SoftFigure.Kid(AnimationSources.Library.Rig("Kid"), shirts[i - 1]);
            _director.Outputs[i].Target = figure.Place("Child", new Vector3((i - 2) * 1.5f, 0.1f, 0), 180 - 12).Add<Animator>();
        }

        _director.Play();
    }

    private static Vector3 At(double time, float height) => new(Left + (float)time * UnitsPerSecond, height, 0);

    /// <summary>Marks the playhead's position, and adds the event to the list.</summary>
    private void Report(string text)
    {
        Toys.AddBall(null, At(_director.Time, -0.98f), new Vector3(0.09f), "#3A4A6B");
        var place = new Vector3(Left + 0.6f + _eventCount % 4 * 1.7f, -1.75f - _eventCount / 4 * 0.32f, -2);
        _eventCount++;
        Picture.Label($"{_eventCount}  {text}", place, 0.17f);
    }
}
