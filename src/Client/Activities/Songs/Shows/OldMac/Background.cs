using System.Collections.Generic;
using Client.Physicals;
using Keys = Client.Assets.Activities.Songs_.OldMacdonald.Physicals;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>The scrolling landscape of the farm show, whose layers can slow to a halt and start again. Not used at present.</summary>
public sealed class Background(ActivityMainLoop activity) : ActivityBeat(activity)
{
    private const float ChangeSeconds = 1;

    private readonly List<PhysicalGeneric> _bgLayers =
        [new(activity, Keys.BgBackground), new(activity, Keys.BgLayer1), new(activity, Keys.BgLayer2), new(activity, Keys.BgLayer3)];

    public void Instantiate() => _bgLayers.ForEach(static layer => layer.Instantiate());

    /// <summary>Changes the speed of all layers evenly. They also get the last speed if the change is cut short.</summary>
    /// <param name="duration">In seconds.</param>
    public void Lerp(float from, float to, float duration) =>
        AnimateFor(duration, progress => SetSpeed(float.Lerp(from, to, progress))).Deleted += _ => SetSpeed(to);

    public void LerpPause() => Lerp(1, 0, ChangeSeconds);

    public void LerpContinue() => Lerp(0, 1, ChangeSeconds);

    private void SetSpeed(float speed)
    {
        foreach (var layer in _bgLayers)
        {
            if (layer.IsInstatiated)
                layer.FirstAnimator()?.Speed = speed;
        }
    }
}
