using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Character;
using Client.FMOD;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.GenderSelect;

/// <summary>Where the child chooses whether its figure is a girl or a boy, and a new child its name. The figure changes at once.</summary>
public sealed class GenderSelectScreen(bool nameEditable) : Screen
{
    public const int MaxNameLength = 12;

    private static readonly Vector3 EffectOffset = new(0, 0.6f, 0);

    private GenderSwapEffect _swapEffect = null!;
    private bool _isChangingGender;

    public GenderSelectInterface Interface { get; private set; } = null!;

    public StudentCustomizer Customizer => Player.Customizer;

    private static Player Player => GameWorldRuntime.Player;

    private UiInputField NameField => Interface.NameInputField;

    /// <summary>Keeps only the letters from a to z, and no more of them than a name may have.</summary>
    public static string GetValidName(string src) => string.Concat(src.Where(StringUtility.IsLetter).Take(MaxNameLength));

    /// <summary>Keeps the name and the figure, and leaves. Nothing happens without a name.</summary>
    public void SaveInfo()
    {
        if (NameField.Text.Length == 0)
            return;
        Player.Data.Name = NameField.Text;
        Player.Data.GenderDidSelect = true;
        Player.SaveOutfits();
        ScreenManager.Back(this);
    }

    protected override void CreatePhysicals()
    {
        Interface = new GenderSelectInterface(this);
        _swapEffect = new GenderSwapEffect(this);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        Player.KeepChangeable(this);
        _swapEffect.Instantiate(Player.Position + EffectOffset, Player.Rotation);
        _swapEffect.SetActive(false);
        Interface.Instantiate();
        Interface.Layout.EnterNameText.SceneObject.Active = NameField.Interactable = nameEditable;
        NameField.Text = Pellora.WorldService!.Avatar.StudentData.Name ?? "";
        NameField.SelectsAllOnFirstPress = true;
        NameField.Changed += OnNameEdited;
        Bind(Interface.FemaleToggle, Gender.Girl);
        Bind(Interface.MaleToggle, Gender.Boy);
        Interface.OkayButton.Clicked += SaveInfo;
        // Without a name there would be no way on.
        NameField.Interactable |= NameField.Text.Length == 0;
        if (!NameField.Interactable)
            ShowNameAsPlainText();
        UpdateControls();
    }

    /// <summary>Takes away the frame of the field, which would invite the child to type, and the space for its label.</summary>
    private void ShowNameAsPlainText()
    {
        NameField.SceneObject.Get<UiImage>()!.Enabled = false;
        var name = NameField.SceneObject.Get<UiRect>()!;
        name.AnchoredPosition = name.AnchoredPosition with { Y = Interface.OkayButton.SceneObject.Get<UiRect>()!.AnchoredPosition.Y };
    }

    private void Bind(UiToggle toggle, Gender gender)
    {
        WorldUISound.SetSilently(toggle, Player.Data.Gender == gender);
        toggle.Changed += isOn =>
        {
            if (isOn && Player.Data.Gender != gender)
                NewCoroutine(() => ChangeGender(gender));
        };
    }

    private void OnNameEdited(string name)
    {
        NameField.Text = GetValidName(name).UppercaseFirst();
        UpdateControls();
    }

    private void UpdateControls()
    {
        Interface.FemaleToggle.Interactable = Interface.MaleToggle.Interactable = !_isChangingGender;
        Interface.OkayButton.Interactable = !_isChangingGender && NameField.Text.Length > 0;
    }

    private IEnumerator ChangeGender(Gender gender)
    {
        _isChangingGender = true;
        UpdateControls();
        Player.PlayAnimation(StudentAnimControllerAnimations.GenderJump);
        yield return 0.2f;
        _swapEffect.SetActive(true);
        yield return 0.1f;

        var look = Player.Data;
        look.Gender = gender;
        look.Name = NameField.Text;
        look.DefaultLooks();
        look.DefaultOutfits();
        yield return look.Load(Player.Scope);
        look.Apply();

        while (_swapEffect.IsPlaying)
            yield return null;
        _swapEffect.SetActive(false);
        yield return Player.Controller.WaitWhileAnyAnimStateIs(StudentAnimControllerAnimations.GenderJump);
        _isChangingGender = false;
        UpdateControls();
    }
}
