using Client.Physicals;

namespace Client.Activities.MushroomCollector;

/// <summary>The state of one collector in the current game.</summary>
public sealed class MushroomCollectorState(Actor actor)
{
    public Actor Actor { get; } = actor;

    /// <summary>The collector's points. Not used at present: the HUD counts them itself.</summary>
    public int MushroomCount { get; set; }

    /// <summary>The milliseconds for which the collector still lies there, stunned.</summary>
    public float KnockDownTime { get; set; }

    /// <summary>The height of the stack of mushrooms that the collector carries. Always 0 at present: mushrooms are counted at once, and not carried.</summary>
    public int MushroomTowerHeight { get; set; }

    /// <summary>The index of the bed to which a classmate has been sent in this round.</summary>
    public int SelectedIndex { get; set; }

    public bool IsCarrying => MushroomTowerHeight > 0;

    /// <summary>Empties the collector's hands and ends its boosted speed. The child, who ran everywhere before, then walks short distances.</summary>
    public void DropAllMushrooms()
    {
        MushroomTowerHeight = 0;
        Actor.RemoveProp();
        Actor.ActorController.DefaultJourneySpeed = JourneySpeed.Best;
        Actor.ActorController.SpeedMultiplier = MushroomActivitySettings.RunSpeed;
    }
}
