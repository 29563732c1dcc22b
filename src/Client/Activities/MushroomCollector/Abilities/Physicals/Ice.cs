using System;
using Client.Physicals;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>A block of ice around a frozen collector.</summary>
public sealed class Ice : Physical
{
    private readonly MushroomActivity _activity;

    private Ice(MushroomActivity activity) : base(activity) => _activity = activity;

    /// <summary>Raised by a tap anywhere on the screen.</summary>
    public event Action<Ice>? OnHit;

    public override object PrefabKey => _activity.ActivityVariant.Ice;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new Ice(activity);

    public static Ice SpawnAndAttach(MushroomActivity activity, Student student)
    {
        var ice = activity.CloneMaster<Ice>();
        ice.SetParentAndReset(student.Transform);
        return ice;
    }

    public void DetectTapToBreakTheIce()
    {
        if (VelmontInput.GetMouseButtonDown(0))
            OnHit?.Invoke(this);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewService().Tick += DetectTapToBreakTheIce;
    }
}
