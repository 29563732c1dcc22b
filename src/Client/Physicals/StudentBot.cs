using Client.GameData.Common;
using Client.Stories;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Physicals;

/// <summary>A child that is not the player. Whoever instantiates it dresses it, by <see cref="Student.ApplyOutfits"/>.</summary>
public class StudentBot : Student
{
    public StudentBot(Scope scope, ActorNames? name = null, Gender? gender = null) : base(scope, name ?? ActorNames.Student)
    {
        var look = ActorOutfit.Instance.Get(ActorName, gender);
        Data.CopyAndApply(look);
        Data.Area = look.Area;
    }

    public bool HideOnActivityStart { get; set; } = true;

    public override bool CanInteract() => false;

    /// <summary>Goes out of sight for an activity or comes back, unless it takes part.</summary>
    public void Present(bool present)
    {
        if (HideOnActivityStart)
            SetActive(present);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        MeshCombiner.Enable();
    }
}
