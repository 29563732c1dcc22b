using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using WrenfoldTools;
using Banks = Client.FMOD.Banks;

namespace Gallery;

/// <summary>
/// A positional loop, a click, a song, a spoken clip and a series of clips. They play one after the other, first with music and then without,
/// which must silence only the song.
/// </summary>
public sealed class SoundEvents : ProgramScene
{
    private const float SecondsPerSound = 0.5f;

    /// <summary>The time that a series needs in addition to its clips, for loading them and for the gaps between them.</summary>
    private const float SeriesExtraSeconds = 0.5f;

    private const int PauseMilliseconds = 100;

    /// <summary>The number of clips from which the shortest are chosen. Loading all of them would take too long.</summary>
    private const int ClipCandidates = 40;

    private EmptyScope _room = null!;
    private SoundCard[] _cards = null!;
    private AudioClip[] _clips = null!;
    private int _pass;

    public override float ShotAfter => 9;

    protected override void Fill()
    {
        Stage.AddBackground();
        string[] names = ["Fountain", "Click", "Hello song", "Spoken clip", "Three clips"];
        _cards = [.. names.Select((name, place) => new SoundCard(Stage, name, (place - 2) * 222))];
        using (var pack = new PackFile(Program.PackFile))
        {
            _clips = [.. pack.Entries
                .Where(static entry => entry.Type == nameof(AudioClip) && entry.Path.Contains("VoiceOver/Narrator", StringComparison.OrdinalIgnoreCase))
                .Take(ClipCandidates).Select(static entry => ContentPack.Load<AudioClip>(entry.Path)!).OrderBy(static clip => clip.Length).Take(3)];
        }

        _ = new Coroutine(Run);
    }

    private IEnumerator Run()
    {
        AssetMappings.Initialize();
        yield return StartSound();
        _room = new EmptyScope();
        _ = new FMODListener(new SceneObject("Ear"), _room);
        var fountain = new SceneObject("Fountain").Transform;
        fountain.Position = new Vector3(2, 0, 3);
        foreach (var clip in _clips)
            _room.Assets.Add(clip, clip);
        for (_pass = 0; _pass < 2; _pass++)
        {
            FMODController.Instance!.SetMusicMute(_pass == 1);
            yield return Watch(0, new FMODEvent(Banks.World.sfx.Ambience.Fountain2, _room, playOnLoad: true, transform: fountain));
            yield return Watch(1, new FMODEvent(Banks.UI.sfx.World.ConfirmButton, _room, playOnLoad: true));
            yield return Watch(2, new FMODEvent(Banks.HelloSong.bgm.Songs.bgm_HelloSong, _room, playOnLoad: true));
            yield return Watch(3, new FMODEvent(
                Banks.Master_Bank.vo.voProgrammerSound, _room, isOneShot: false, playOnLoad: true, fadeOutOnStop: false, null, [_clips[0]]));
            var bunch = new FMODEventBunch(_room, playOnLoad: true, fadeOutOnStop: false, null, [.. _clips]);
            var seconds = _clips.Sum(static clip => clip.Length) + SeriesExtraSeconds;
            yield return _cards[4].Watch(() => StateOf(bunch), seconds, _pass);
        }

        FMODController.Instance!.SetMusicMute(false);
    }

    private static string StateOf(FMODEventBunch bunch)
    {
        if (bunch.IsDeleted)
            return "ended";
        return bunch.Loading == null ? "playing" : "loading";
    }

    private IEnumerator Watch(int place, FMODEvent sound)
    {
        sound.OnNewTimelineMarker += _cards[place].ShowMarker;
        yield return sound.Loading;
        yield return _cards[place].Watch(() => sound.GetPlaybackState().ToString().ToLowerInvariant(), SecondsPerSound, _pass);
        sound.Delete();
        // The end of this sound must not count for the next one.
        yield return PauseMilliseconds;
    }
}
