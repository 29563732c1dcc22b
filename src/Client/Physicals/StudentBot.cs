using Client.GameData.Common;
using Client.Stories;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Physicals;

/// <summary>A student other than the player. Call <see cref="Student.ApplyOutfits"/> after instantiating it.</summary>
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

    /// <summary>Shows or hides the student. A student who takes part in an activity stays visible: <see cref="HideOnActivityStart"/> is then false.</summary>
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
