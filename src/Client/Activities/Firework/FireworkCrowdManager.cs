/*
 * Gives the show an audience that reacts to the result of an attempt. Instantiate fills the crowd
 * from the spots in the area data, and each reaction then plays one shared sound and the same
 * animation on every kid.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Firework.Physicals;
using Tech.FMOD;
using Moves = Client.Animations.World.Physicals.Actors.KidSilhouette.KidSilhouetteController.KidSilhouetteControllerAnimations;
using Sounds = Client.FMOD.Banks.Firework.sfx.Activities.Firework;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>The audience, which cheers and groans as one.</summary>
public sealed class FireworkCrowdManager : ActivityBeat<FireworkActivity>
{
    private readonly FMODEvent _happy;
    private readonly FMODEvent _sad;

    public FireworkCrowdManager(FireworkActivity activity) : base(activity)
    {
        FireworkCrowd.Prepare(activity);
        _happy = new FMODEvent(Sounds.Crowd_happy, activity, fadeOutOnStop: true);
        _sad = new FMODEvent(Sounds.Crowd_sad, activity, fadeOutOnStop: true);
    }

    public List<FireworkCrowd> Crowds { get; } = [];

    /// <summary>
    /// Call this once: a second call would add another set of kids to the list. Before the first
    /// call the list is empty, so a reaction is only heard, not seen.
    /// </summary>
    public void Instantiate() => Crowds.AddRange(Spots.Crowd.Objects!.Select((spot, number) => FireworkCrowd.Spawn(Activity, number, spot)));

    public void Celebrating() => React(_happy, Moves.Cheer1);

    public void Dispointing() => React(_sad, Moves.Aww1);

    private void React(FMODEvent sound, Animation animation)
    {
        sound.Play();
        Crowds.ForEach(kid => kid.Play(animation));
    }
}
