/*
 * Gives a pupil's login data in three forms: readable text, a QR code and clipboard text. Spawn
 * clones the scope's master into the highlights container, has Init fill the clone, and only then
 * shows it. The popup owns the QR texture that Init generates.
 */
using Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ConnectPopup;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass_.Popups;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>Shows the user name and password with which a pupil logs in at home, also as a QR code and as text to copy.</summary>
public sealed class ConnectPopup(Scope scope) : BasePopup(scope)
{
    private static readonly Color Ink = Color.FromHex("#2D295B");

    public override object PrefabKey => Keys.ConnectPopup;

    /// <param name="scope">The scope that holds the master.</param>
    public static ConnectPopup Spawn(Scope scope, StudentAccount student)
    {
        var popup = Clone(scope.FindMaster<ConnectPopup>()!, TeacherPlatform.Instance!.HighlightsContainer!.SceneObject);
        popup.Init(student);
        popup.Show();
        return popup;
    }

    private static Texture GenerateQRCode(string address) => QrPicture.Of(address, Ink);

    private static void CopyToClipboard(StudentAccount student)
    {
        // The format receives the user name as {0} and the password as {1}, both unescaped,
        // because the clipboard takes plain text. Its line breaks are converted to those of the
        // platform.
        Clipboard.Clipboard.SetText(string.Format(Strings.InspectClass.Connect.Clipboard.Format.ReplaceLineEndings(), student.UserName, student.PassKey));
        Notification.ShowNotification(Strings.InspectClass.Connect.Copied);
    }

    private void Init(StudentAccount student)
    {
        var layout = new ConnectPopupLayout(SceneObject);
        // Escaping keeps markup characters in the pupil's data visible as typed.
        layout.FullName.Text = RichText.Escape(student.Name ?? "");
        layout.UserNameText.Text = RichText.Escape(student.UserName ?? "");
        layout.PasswordText.Text = RichText.Escape(student.PassKey ?? "");
        layout.LogoImage.Sprite = Branding.StandardBlackBg;
        layout.CloseButton.OnClick += Delete;
        layout.CopyToClipboardButton.OnClick += () => CopyToClipboard(student);
        var code = GenerateQRCode(TeacherPages.Connect(student)!);
        layout.QRImage.Texture = code;
        // The texture is made anew for each popup, so it is destroyed with it, also when the close
        // button calls Delete.
        Deleted += _ => code.Destroy();
    }
}
