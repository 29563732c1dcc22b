using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Three children play a timeline: three rounds of a dance, a prompt, a jump over the sleep, and a cheer. Below it says what happened.</summary>
public sealed class Timeline : GalleryScene
{
    private const string Controller = "World/Physicals/Actors/Player/StudentAnimController";
    private const float Left = -3.4f;
    private const float PerSecond = 0.62f;

    private static readonly (string Clip, double Start, double Length, string Colour)[] Programme =
    [
        ("Dance1", 0, 2, "#6CC5F0"), ("Wave_1", 2, 1.9, "#FFC94D"),
        ("Speech_Neutral1", 3.9, 2.1, "#FF8F6B"), ("Bed_Idle", 6, 3, "#B18AE8"), ("Cheer1", 9, 1.5, "#74CB5B"),
    ];

    private TimelineDirector _director = null!;
    private int _told;

    public override float ShotAfter => 12.2f;

    public override void Build()
    {
        Picture.FlatCamera(5.4f);
        var clips = ContentPack.Load<AnimatorAsset>(Controller)!.Clips;
        var control = new ControlTrack();
        control.AddClip(new RoundsClip(3, 0, Tell), 0, 2, "three rounds");
        control.AddClip(new PromptClip(Tell), 4.4, 1.2, "prompt");
        control.AddMarker(6, "jump");
        var tracks = new TimelineTrack[] { control, new AnimationTrack(), new AnimationTrack(), new AnimationTrack() };
        foreach (var (name, start, length, colour) in Programme)
        {
            var clip = System.Linq.Enumerable.First(clips, clip => clip.Name == name);
            for (var i = 1; i < tracks.Length; i++)
                tracks[i].AddClip(new AnimationClipAsset(clip), start, length + (start < 9 ? 0.2 : 0), name);
            Toys.AddBlock(null, At(start + length / 2, -1.2f), new Vector3((float)length * PerSecond * 0.97f, 0.26f, 0.1f), colour);
            Picture.Label(name, At(start + length / 2, -1.2f) - Vector3.UnitZ, 0.15f);
        }

        var owner = new SceneObject("Director");
        owner.Add<SignalReactions>().Add("jump").Raised += () =>
        {
            Tell("jump");
            _director.Time = 9;
        };
        _director = owner.Add<TimelineDirector>();
        _director.Timeline = new GameEngine.Timeline("Show", tracks);
        _director.Stopped += _ => Tell("end");
        string[] shirts = ["#3E8EF0", "#EF6FA0", "#58B85C"];
        for (var i = 1; i < tracks.Length; i++)
        {
            var figure = SoftFigure.Kid(Moves.Library.Rig("Kid"), shirts[i - 1]);
            _director.Outputs[i].Target = figure.Place("Child", new Vector3((i - 2) * 1.5f, 0.1f, 0), 180 - 12).Add<Animator>();
        }

        _director.Play();
    }

    private static Vector3 At(double time, float height) => new(Left + (float)time * PerSecond, height, 0);

    /// <summary>Notes what happened, in order, and where the playhead then was.</summary>
    private void Tell(string text)
    {
        var time = _director.Time;
        Toys.AddBall(null, At(time, -0.98f), new Vector3(0.09f), "#3A4A6B");
        Picture.Label($"{_told + 1}  {text}", new Vector3(Left + 0.6f + _told % 4 * 1.7f, -1.75f - _told / 4 * 0.32f, -2), 0.17f);
        _told++;
    }
}
