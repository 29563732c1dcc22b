/*
 * Shows a message with one OK button, which deletes the popup. PostInstantiate creates the layout
 * that SetTexts writes to, so texts can be set only after instantiation. Both methods end by
 * rebuilding the layout, as both change what the sizes are computed from.
 */
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.ParentDashboardGenericPopup;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The message popup of the parents' dashboard.</summary>
public sealed class GenericPopupParentDashboard(Scope scope) : MessagePopup(scope)
{
    private ParentDashboardGenericPopupLayout _layout = null!;

    public override object PrefabKey => Popups.ParentDashboardGenericPopup;

    /// <summary>
    /// The title is dropped; only the message is displayed.
    /// </summary>
    public override void SetTexts(string title, string text)
    {
        _layout.MessageText.Text = text;
        RebuildLayout();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardGenericPopupLayout(SceneObject);
        _layout.OkButton.Clicked += Delete;
        _layout.ButtonText.Text = Strings.Common.Okay;
        PopupStyles.EnlargeInWorld(_layout.MessageText, _layout.ButtonText);
        RebuildLayout();
    }

    // The height of the background depends on the message.
    private void RebuildLayout()
    {
        // The text comes first, because the background takes its height from the result.
        UiLayout.RebuildNow(_layout.MainTextRectTransform);
        UiLayout.RebuildNow(_layout.BackgroundRectTransform);
    }
}
