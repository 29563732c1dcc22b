using System;
using Client.Physicals;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>A block of ice around a frozen collector.</summary>
public sealed class Ice : Physical
{
    private static Ice? _master;

    private readonly MushroomActivity _activity;

    private Ice(MushroomActivity activity) : base(activity) => _activity = activity;

    /// <summary>Raised by a tap anywhere.</summary>
    public event Action<Ice>? OnHit;

    public override object PrefabKey => _activity.ActivityVariant.Ice;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _master = new Ice(activity);

    public static Ice SpawnAndAttach(Student student)
    {
        var ice = (Ice)_master!.CloneInstantiate();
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
