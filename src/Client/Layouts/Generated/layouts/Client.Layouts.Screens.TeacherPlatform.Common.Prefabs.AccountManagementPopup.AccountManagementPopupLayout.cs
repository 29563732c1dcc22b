///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.AccountManagementPopup.AccountManagementPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.AccountManagementPopup;

/// <summary>
/// Binds the account popup: a close button, three account texts, two action buttons and a video
/// quality selector with low, medium and high options. Each quality option exposes an image, a
/// button and a label, so calling code can restyle the chosen option and reset the other two. The
/// current quality is not stored here; the selection shown is whatever that code last applied to
/// these references. All bindings are made once from root in the constructor.
/// </summary>
public class AccountManagementPopupLayout
{
	public AccountManagementPopupLayout(global::GameEngine.SceneObject root)
	{
		CloseWindowButton = root.Require("TitlePanel/CloseWindowButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UserName = root.Require("ContentArea/UserName").Get<global::TeacherDashboardText>()!;
		Email = root.Require("ContentArea/Email").Get<global::TeacherDashboardText>()!;
		// A TeacherDashboardText, not an input field: this popup can display something here but
		// offers no place to type, and changing the password starts from the button below.
		Password = root.Require("ContentArea/Password").Get<global::TeacherDashboardText>()!;
		ChangePasswordButton = root.Require("ContentArea/ButtonHolder/ChangePasswordButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ManageSchoolButton = root.Require("ContentArea/ButtonHolder/ManageSchoolButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Parent of all three options, so deactivating it removes the whole selector while the
		// other buttons in ButtonHolder remain.
		VideoQualitySceneObject = root.Require("ContentArea/ButtonHolder/VideoQuality");
		// Image and button are two components on the same Low object, fetched by separate lookups
		// of one path. Changing the image therefore alters the look of the button itself. Medium
		// and High repeat this pattern.
		LowImage = root.Require("ContentArea/ButtonHolder/VideoQuality/Low").Get<global::GameEngine.UiImage>()!;
		LowButton = root.Require("ContentArea/ButtonHolder/VideoQuality/Low").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Unlike the image, the label is on a child object, so its colour or wording has to be
		// updated separately when the selection changes.
		LowText = root.Require("ContentArea/ButtonHolder/VideoQuality/Low/Text").Get<global::TeacherDashboardText>()!;
		MediumImage = root.Require("ContentArea/ButtonHolder/VideoQuality/Medium").Get<global::GameEngine.UiImage>()!;
		MediumButton = root.Require("ContentArea/ButtonHolder/VideoQuality/Medium").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MediumText = root.Require("ContentArea/ButtonHolder/VideoQuality/Medium/Text").Get<global::TeacherDashboardText>()!;
		HighImage = root.Require("ContentArea/ButtonHolder/VideoQuality/High").Get<global::GameEngine.UiImage>()!;
		HighButton = root.Require("ContentArea/ButtonHolder/VideoQuality/High").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HighText = root.Require("ContentArea/ButtonHolder/VideoQuality/High/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton CloseWindowButton { get; private set; }
	
	public global::TeacherDashboardText UserName { get; private set; }
	
	public global::TeacherDashboardText Email { get; private set; }
	
	public global::TeacherDashboardText Password { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChangePasswordButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ManageSchoolButton { get; private set; }
	
	public global::GameEngine.SceneObject VideoQualitySceneObject { get; private set; }
	
	public global::GameEngine.UiImage LowImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LowButton { get; private set; }
	
	public global::TeacherDashboardText LowText { get; private set; }
	
	public global::GameEngine.UiImage MediumImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton MediumButton { get; private set; }
	
	public global::TeacherDashboardText MediumText { get; private set; }
	
	public global::GameEngine.UiImage HighImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton HighButton { get; private set; }
	
	public global::TeacherDashboardText HighText { get; private set; }
}
