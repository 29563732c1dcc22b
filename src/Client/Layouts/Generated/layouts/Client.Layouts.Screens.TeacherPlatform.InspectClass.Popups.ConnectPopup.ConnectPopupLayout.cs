///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ConnectPopup.ConnectPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ConnectPopup;

/// <summary>
/// Gives access to the popup that shows a student's connection details: a QR picture, name, user
/// name and password texts, and the copy and close buttons. The constructor just finds the
/// components, so the values must be filled in by the caller before the popup is of use.
/// </summary>
public class ConnectPopupLayout
{
	public ConnectPopupLayout(global::GameEngine.SceneObject root)
	{
		// The QR code uses a UiPicture, unlike the logo below, which is a UiImage, so the two
		// properties are not interchangeable.
		QRImage = root.Require("WhiteSection/TopHalf/QRBorder/QRImage").Get<global::GameEngine.UiPicture>()!;
		// Each value is nested under its own title object, for example FullNameTitle/FullName.
		// Setting the text here leaves the title alone, but hiding the title hides the value too.
		FullName = root.Require("WhiteSection/BottomHalf/FullNameTitle/FullName").Get<global::TeacherDashboardText>()!;
		UserNameText = root.Require("WhiteSection/BottomHalf/UserNameTitle/UserName").Get<global::TeacherDashboardText>()!;
		PasswordText = root.Require("WhiteSection/BottomHalf/PasswordTitle/Password").Get<global::TeacherDashboardText>()!;
		CopyToClipboardButton = root.Require("CopyToClipboardButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LogoImage = root.Require("Logo").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiPicture QRImage { get; private set; }
	
	public global::TeacherDashboardText FullName { get; private set; }
	
	public global::TeacherDashboardText UserNameText { get; private set; }
	
	public global::TeacherDashboardText PasswordText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CopyToClipboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
}
