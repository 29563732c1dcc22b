using System;
using Client.Physicals;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>A block of ice, in which a collector is frozen for as long as it lasts.</summary>
public sealed class Ice(MushroomActivity activity) : Physical(activity)
{
    /// <summary>Raised by a tap anywhere.</summary>
    public event Action<Ice>? OnHit;

    public override object PrefabKey => activity.ActivityVariant.Ice;

    public static Ice SpawnAndAttach(MushroomActivity activity, Student student)
    {
        var ice = (Ice)activity.FindMaster<Ice>()!.CloneInstantiate();
        ice.SetParentAndReset(student.Transform);
        student.ActorController.StopMoving();
        student.ActorController.Freeze();
        ice.Deleted += _ =>
        {
            if (!student.IsDeleted)
                student.ActorController.Unfreeze();
        };
        return ice;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewService().Tick += DetectTapToBreakTheIce;
    }

    private void DetectTapToBreakTheIce()
    {
        if (VelmontInput.GetMouseButtonDown(0))
            OnHit?.Invoke(this);
    }
}
