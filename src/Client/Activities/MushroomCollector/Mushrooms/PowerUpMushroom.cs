using Client.Physicals;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>A special mushroom that can only be picked with empty hands. At present they always are, because mushrooms are not carried.</summary>
public abstract class PowerUpMushroom(MushroomActivity activity) : Mushroom(activity)
{
    public override void Interact(Actor actor)
    {
        if (!MushroomActivityGameState.GetUserState(actor).IsCarrying)
            base.Interact(actor);
        else if (actor is Player)
            EndInteraction();
    }
}
