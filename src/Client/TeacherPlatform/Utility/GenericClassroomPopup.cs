using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Popups.GenericClassroomPopup;
using Client.Localisation;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Common_.Popups;

namespace Client.TeacherPlatform.Utility;

/// <summary>A popup with a title, a message and one or two buttons. It can also be closed without an answer.</summary>
public sealed class GenericClassroomPopup(Scope scope) : BasePopup(scope)
{
    public override object PrefabKey => Keys.GenericClassroomPopup;

    internal GenericClassroomPopupLayout Layout { get; private set; } = null!;

    /// <param name="onButton">Receives 0 for the first button and 1 for the second.</param>
    /// <returns>The popup, which appears when it has loaded.</returns>
    public static GenericClassroomPopup Show(
        Scope scope, string? title, string? message, string? button1Label, string? button2Label, Action<int>? onButton,
        bool closeAfterButtonPressed, bool hide2ndButton)
    {
        var platform = TeacherPlatform.Instance!;
        var popup = new GenericClassroomPopup(scope);
        popup.Loaded += () =>
        {
            popup.Instantiate();
            popup.SetParentAndReset(platform.PopupsContainer!);
            popup.SetData(title, message, button1Label, button2Label, onButton, closeAfterButtonPressed, hide2ndButton);
            platform.Navigation.Banner.BlockingInput = true;
            popup.Deleted += _ => platform.Navigation.Banner.BlockingInput = false;
            platform.BlockNonPopupAndPanelInput(popup);
            popup.Show();
        };
        // Block the input while the popup loads, so that a second click does not open another one.
        platform.BlockAllInput(popup.NewCoroutine(popup.Load));
        return popup;
    }

    public void SetData(
        string? title, string? message, string? button1Label, string? button2Label, Action<int>? onButton, bool closeAfterButtonPressed, bool hide2ndButton)
    {
        Layout.TitleText.Text = title ?? "";
        Layout.MessageText.Text = message ?? "";
        Layout.Button1LabelText.Text = button1Label ?? Strings.Common.Okay;
        Layout.Button2LabelText.Text = button2Label ?? Strings.Common.Cancel;
        Layout.Button1.OnClick += () => Press(0);
        Layout.Button2.OnClick += () => Press(1);
        Layout.Button2.SceneObject.Active = !hide2ndButton;

        void Press(int button)
        {
            onButton?.Invoke(button);
            if (closeAfterButtonPressed)
                Delete();
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new GenericClassroomPopupLayout(SceneObject);
        Layout.CloseButton.OnClick += Delete;
    }
}
