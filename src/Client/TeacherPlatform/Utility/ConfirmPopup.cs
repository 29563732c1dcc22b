using System;
using Client.Layouts.Screens.TeacherPlatform.Admin.Popups.ConfirmPopup;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Admin_.Popups;

namespace Client.TeacherPlatform.Utility;

/// <summary>A question to confirm or cancel, without an overlay. The scope that shows it must hold a master.</summary>
public sealed class ConfirmPopup(Scope scope) : BoundPhysical<ConfirmPopupLayout>(scope)
{
    /// <summary>Not used at present.</summary>
    public event Action? CancelClicked;

    /// <summary>Not used at present.</summary>
    public event Action? OkClicked;

    public override object PrefabKey => Keys.ConfirmPopup;

    /// <summary>Shows a question. Texts that are null are replaced by general ones. Not used at present, although two sections hold a master.</summary>
    public static ConfirmPopup Spawn(Scope scope, string? title = null, string? description = null, string? okText = null, string? cancelText = null)
    {
        var popup = scope.CloneMaster<ConfirmPopup>();
        popup.AppendTo(TeacherPlatform.Instance!.HighlightsContainer!.SceneObject);
        popup.Layout.TitleText.Text = title ?? Strings.Common.Confirm;
        popup.Layout.DescriptionText.Text = description ?? Strings.Admin.Confirm;
        popup.Layout.OkText.Text = okText ?? Strings.Common.Okay;
        popup.Layout.CancelText.Text = cancelText ?? Strings.Common.Cancel;
        return popup;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.OkButton.OnClick += () => Answer(OkClicked);
        Layout.CancelButton.OnClick += () => Answer(CancelClicked);
    }

    private void Answer(Action? answer)
    {
        Delete();
        answer?.Invoke();
    }
}
