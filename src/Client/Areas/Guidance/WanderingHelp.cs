using System;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.Areas.Guidance;

/// <summary>Brings the hand to a child who walks about for a while without getting anywhere. Otherwise each walk would restart the hand's delay.</summary>
/// <param name="hand">The hand that shows the way.</param>
/// <param name="player">The player.</param>
/// <param name="getsSomewhere">Whether the child is busy or has come far enough, given the distance in metres since the wait began.</param>
public sealed class WanderingHelp(HesitationHand hand, Player player, Func<float, bool> getsSomewhere) : Service(nameof(WanderingHelp))
{
    private Vector3 _start;
    private float _seconds;

    protected override void Step()
    {
        base.Step();
        if (hand.IsPointing || getsSomewhere(Vector3.Distance(_start, player.Position)))
        {
            _start = player.Position;
            _seconds = 0;
            return;
        }

        _seconds += Clock.Delta;
        if (_seconds >= HesitationHand.VainTapsSeconds)
            hand.PointNow();
    }
}
