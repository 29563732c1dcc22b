/*
 * Builds a band of four musicians and drives them together through a show. The constructor pairs
 * each musician with a role that holds its position, two animations and instruments, and the other
 * methods walk that one shared collection. Instantiate has to come first, because it creates the
 * scene objects that the bones are looked up in. ResetAnimations can then realign the loops with
 * the music, SetSpeed can change their pace, and Ends moves the musicians to their closing
 * animations.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Areas.Generated;
using Client.Assets.Activities.Songs_.Common.Physicals;
using Client.EditorWorldData;
using Client.Physicals;
using Tech.Engine;
using BulldogStates = Client.Animations.World.Physicals.Actors.Bulldog.BulldogController.BulldogControllerAnimations;
using Musician = Client.Assets.World.Physicals.Actors;
using OtterStates = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;
using SquirrelStates = Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations;
using StorkStates = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;

namespace Client.Activities.Songs.Shows;

/// <summary>The four animal musicians who accompany every song show.</summary>
public sealed class Band : ActivityBeat
{
    /// <summary>
    /// Middle part of the bone paths, between the root of an animal's rig and the joint that holds
    /// an instrument. For the stork the whole path becomes
    /// stork_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt.
    /// </summary>
    private const string Joints = "/RIG_GROUP/skin_joint_group/";

    /// <summary>
    /// Filled by the constructor through Add and not changed afterwards, so each method here meets
    /// the same four musicians.
    /// </summary>
    private readonly OrderedDictionary<DummyNPC, BandRole> _members = [];

    public Band(ActivityMainLoop activity) : base(activity)
    {
        Add(Musician.Stork, MusicRoomAreaData.SongActivity.Musician4, StorkStates.SongsFluteIdle, StorkStates.SongsFluteEnd,
            (Instruments.Recorder, $"stork_anim{Joints}skin_prop_1_jnt"));
        Add(Musician.Squirrel, MusicRoomAreaData.SongActivity.Musician3, SquirrelStates.SongsGuitarIdle, SquirrelStates.SongsGuitarEnd,
            (Instruments.Guitar, $"squirrel_anim_default{Joints}skin_prop_jnt_1"));
        Add(Musician.Bulldog, MusicRoomAreaData.SongActivity.Musician2, BulldogStates.SongsBassIdle, BulldogStates.SongsBassEnd,
            (Instruments.DoubleBass, $"bulldog_anim_default{Joints}skin_prop_jnt_1"));
        Add(Musician.Otter, MusicRoomAreaData.SongActivity.Musician1, OtterStates.SongsDrumsIdle, OtterStates.SongsDrumsEnd,
            (Instruments.DrumStick, $"otter_anim_default{Joints}skin_prop_jnt_1"),
            (Instruments.DrumStick, $"otter_anim_default{Joints}skin_prop_jnt_2"),
            (Instruments.Drum, $"otter_anim_default{Joints}skin_prop_jnt_3"));
    }

    /// <summary>Places the musicians with their instruments and lets them play.</summary>
    public void Instantiate()
    {
        foreach (var (musician, role) in _members)
        {
            // The musician is instantiated before its position, animation and bones are handled,
            // since the bone search below starts from its scene object.
            musician.Instantiate();
            musician.SetPosition(role.Position);
            musician.PlayAnimation(role.PlayingAnim);
            foreach (var (instrument, bonePath) in role.PropAndBoneList)
            {
                // A path that finds no bone skips this instrument before it is instantiated, so
                // nothing is left unattached in the scene and the musician still plays.
                if (musician.SceneObject.Find(bonePath) is not { } bone)
                    continue;
                instrument.Instantiate();
                instrument.SetParentAndReset(bone);
            }
        }
    }

    /// <summary>Starts the playing loops from their beginning, so that they keep time with music that starts now.</summary>
    public void ResetAnimations()
    {
        foreach (var (musician, role) in _members)
            musician.PlayAnimation(role.PlayingAnim, startTime: 0, crossfadeDuration: Actor.UsualCrossfadeSeconds);
    }

    /// <summary>Plays the closing animation of each musician.</summary>
    /// <param name="key">The animation event that asks for it; ignored.</param>
    public void Ends(string? key = null)
    {
        foreach (var (musician, role) in _members)
        {
            // Skipping a musician already in its closing animation keeps a repeated call from
            // starting that animation again at 0.
            if (!musician.IsPlayingAnimation(role.OutroAnim))
                musician.PlayAnimation(role.OutroAnim, startTime: 0, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        }
    }

    /// <summary>Sets how fast each musician's animator runs. The musicians must have been placed.</summary>
    public void SetSpeed(float stork, float squirrel, float bulldog, float otter)
    {
        foreach (var musician in _members.Keys)
        {
            // Speeds are matched by actor and not by position in the collection. The last case
            // serves the otter, the one actor left of the four, so a fifth musician would also get
            // the otter's speed unless it has a case of its own.
            musician.Animator.Speed = musician.Actor switch
            {
                Musician.Stork => stork,
                Musician.Squirrel => squirrel,
                Musician.Bulldog => bulldog,
                _ => otter,
            };
        }
    }

    private void Add(Musician actor, RuntimeObject position, Animation playing, Animation outro, params (Instruments Key, string Bone)[] instruments)
    {
        var musician = new DummyNPC(actor, Activity!, disableNavMesh: true);
        var props = instruments.Select(instrument => ((Physical)new PhysicalGeneric(Activity!, instrument.Key), instrument.Bone));
        // The spread runs the lazy query once and stores the result, so each instrument is created
        // here a single time and Instantiate later works on those same objects.
        _members.Add(musician, new BandRole(position, playing, outro, [.. props]));
    }
}
