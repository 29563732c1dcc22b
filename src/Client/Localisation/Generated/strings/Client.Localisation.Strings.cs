///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Localisation.Strings.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Localisation;

/// <summary>All texts of the interface, in the current language.</summary>
public static class Strings
{
	/// <summary>
	/// Each property hands one fixed key to LocalisationManager.GetLocalisation and returns the
	/// answer. Nothing is stored in this class, so a new lookup is made at each read. A string that
	/// a caller has kept does not change by itself; after a change of language the property must be
	/// read again.
	/// </summary>
	public static string test1 => global::Client.Localisation.LocalisationManager.GetLocalisation("test1");
	/// <summary>
	/// A member keeps the letter case of its key: test1 starts with a small letter and Test2 with a
	/// capital. C# names are case-sensitive, so callers have to write them just so.
	/// </summary>
	public static string Test2 => global::Client.Localisation.LocalisationManager.GetLocalisation("Test2");
	/// <summary>
	/// Members at this level have a key without a slash. Each nested class below adds one segment
	/// in front of the property name.
	/// </summary>
	public static string Wrenfold => global::Client.Localisation.LocalisationManager.GetLocalisation("Wrenfold");
	/// <summary>
	/// A nested class stands for one segment of the key, so the way to a text in C# is its key with
	/// dots for slashes. If a member is renamed, its callers stop compiling; if the text of a key
	/// is altered, the compiler notices nothing and the lookup asks for another entry.
	/// </summary>
	public static class AccountCreation
	{
		/// <summary>
		/// The global:: prefix starts the name lookup at the outermost namespace. Without it the
		/// compiler would first search the enclosing classes for Client, so a nested class of that
		/// name would capture the call.
		/// </summary>
		public static string AddEmailPass => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/AddEmailPass");
		public static string CreateAccount => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/CreateAccount");
		/// <summary>
		/// CreateAccount, CreatingAccount and PleaseCreateAccount are three separate entries. No
		/// state is checked here, so the caller decides which one applies.
		/// </summary>
		public static string CreatingAccount => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/CreatingAccount");
		public static string PersonalEmail => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/PersonalEmail");
		public static string PleaseCreateAccount => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/PleaseCreateAccount");
		/// <summary>
		/// Error is a class name that comes back in several branches. Inside AccountCreation the
		/// bare name means this one; from outside, write the path in full.
		/// </summary>
		public static class Error
		{
			public static string DontUseKey => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/Error/DontUseKey");
			/// <summary>
			/// The key has three segments, AccountCreation/Error/EmailUsed, one for each class on
			/// the way and one for the property.
			/// </summary>
			public static string EmailUsed => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/Error/EmailUsed");
		}
		/// <summary>
		/// The confirmation label sits in a class of its own because its key has an Input segment.
		/// AccountLogin has a class of the same name with other contents.
		/// </summary>
		public static class Input
		{
			public static string PasswordConfirm => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountCreation/Input/PasswordConfirm");
		}
	}
	/// <summary>
	/// The nested classes here follow the segments of the keys. Several property names, such as
	/// Password, Username and Title, occur in more than one of them, so check the class before
	/// using one.
	/// </summary>
	public static class AccountLogin
	{
		/// <summary>
		/// A property, whereas Options.ChangeLanguage is a class that holds the language names. The
		/// two are not interchangeable in code.
		/// </summary>
		public static string ChangeLanguage => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/ChangeLanguage");
		/// <summary>
		/// Takes no argument. Should the text need a value such as a size, the caller has to fill
		/// it in after the lookup.
		/// </summary>
		public static string ConfirmCarrierDownload => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/ConfirmCarrierDownload");
		/// <summary>
		/// Written Wechat here and in the class below, but WeChat in one property of that class.
		/// Each spelling belongs to its own key.
		/// </summary>
		public static string ContinueWithWechat => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/ContinueWithWechat");
		public static string LoggingIn => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/LoggingIn");
		/// <summary>
		/// Separate from Common.Login and Connection.Error.Login. Changing the entry of one leaves
		/// the other two as they are.
		/// </summary>
		public static string Login => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Login");
		public static string LoginUseOtherMethods => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/LoginUseOtherMethods");
		public static string RememberPassword => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/RememberPassword");
		public static string ResetPassword => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/ResetPassword");
		public static string ScanQRCode => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/ScanQRCode");
		/// <summary>
		/// The key is AccountLogin/Title; the BindScreen class has a Title of its own under
		/// AccountLogin/BindScreen/Title.
		/// </summary>
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Title");
		public static string Username => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Username");
		/// <summary>
		/// Repeats Title and Username from the class around it. Inside BindScreen the bare names
		/// mean these, because the innermost declaration wins.
		/// </summary>
		public static class BindScreen
		{
			public static string Blurb => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/BindScreen/Blurb");
			public static string Note => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/BindScreen/Note");
			/// <summary>
			/// One of three Password entries under AccountLogin: this one, Input.Password and
			/// PlaceHolder.Password. They can hold different texts in the same language.
			/// </summary>
			public static string Password => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/BindScreen/Password");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/BindScreen/Title");
			public static string Username => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/BindScreen/Username");
		}
		/// <summary>
		/// Holds the messages below AccountLogin/Error; those for Wechat have their own Error class
		/// further down and are not found here.
		/// </summary>
		public static class Error
		{
			public static string TooManyAttempts => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Error/TooManyAttempts");
			public static string Unrecognised => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Error/Unrecognised");
		}
		/// <summary>
		/// Input and PlaceHolder both have a Password. This class has no Username, so that name
		/// written inside it would resolve to AccountLogin.Username.
		/// </summary>
		public static class Input
		{
			public static string Password => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Input/Password");
		}
		/// <summary>
		/// Key is an ordinary segment of the path here, as in AccountLogin/Key/Unused, and has
		/// nothing to do with the key argument of the lookup.
		/// </summary>
		public static class Key
		{
			public static string Unused => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Key/Unused");
		}
		/// <summary>
		/// The segment is PlaceHolder with a capital H. Admin.Edit.NamePlaceholder and the
		/// Placeholder entry elsewhere in Admin are written with a small one.
		/// </summary>
		public static class PlaceHolder
		{
			public static string Password => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/PlaceHolder/Password");
			public static string Username => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/PlaceHolder/Username");
		}
		/// <summary>
		/// The Wechat texts include their own Error class, so their longest keys have four
		/// segments, as in AccountLogin/Wechat/Error/Timeout.
		/// </summary>
		public static class Wechat
		{
			public static string SendCode => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/SendCode");
			public static string Skip => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/Skip");
			/// <summary>
			/// A member may not have the name of the class that directly contains it. WeChat is
			/// allowed in Wechat because the capital C makes it a different name.
			/// </summary>
			public static string WeChat => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/WeChat");
			/// <summary>
			/// Inside Wechat this class hides AccountLogin.Error. To reach TooManyAttempts from
			/// here, AccountLogin.Error has to be written out.
			/// </summary>
			public static class Error
			{
				public static string AlreadyLinked => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/Error/AlreadyLinked");
				public static string NoRecord => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/Error/NoRecord");
				public static string Timeout => global::Client.Localisation.LocalisationManager.GetLocalisation("AccountLogin/Wechat/Error/Timeout");
			}
		}
	}
	/// <summary>
	/// Groups texts by activity. The class names are segments of keys and need not match the
	/// members of EngineActivityType: SameOrDifferent is written here and SameAndDifferent there.
	/// </summary>
	public static class Activity
	{
		/// <summary>
		/// Play and Stop are two entries. The class holds no playing state, so the caller swaps one
		/// for the other.
		/// </summary>
		public static class ByeByeSong
		{
			public static string Play => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/ByeByeSong/Play");
			public static string Stop => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/ByeByeSong/Stop");
		}
		/// <summary>
		/// Two classes have this name: this one under Activity, and Progression.GrowthMindset with
		/// a Description and a Title.
		/// </summary>
		public static class GrowthMindset
		{
			/// <summary>
			/// The text comes in two parts under two keys. Joining or showing them in order is up
			/// to the caller.
			/// </summary>
			public static string PowerOfYetPartOne => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/GrowthMindset/PowerOfYetPartOne");
			public static string PowerOfYetPartTwo => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/GrowthMindset/PowerOfYetPartTwo");
		}
		/// <summary>
		/// LiveStorybook and LiveVideo each have one message, named NotAvailable here and Failed
		/// there. The names are not alike, so a caller cannot treat the two classes as one pattern.
		/// </summary>
		public static class LiveStorybook
		{
			public static string NotAvailable => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/LiveStorybook/NotAvailable");
		}
		public static class LiveVideo
		{
			public static string Failed => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/LiveVideo/Failed");
		}
		/// <summary>
		/// The three members belong to the same branch but are looked up one by one; no call
		/// fetches a whole class of texts at once.
		/// </summary>
		public static class MemoryMatch
		{
			public static string Ready => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MemoryMatch/Ready");
			public static string ReturnToSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MemoryMatch/ReturnToSettings");
			public static string ShuffleCardsPopup => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MemoryMatch/ShuffleCardsPopup");
		}
		/// <summary>
		/// Begin, Continue and End are independent entries. Settings.MindfulBreathing is a property
		/// with this class's name and has a key of its own.
		/// </summary>
		public static class MindfulBreathing
		{
			public static string Begin => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MindfulBreathing/Begin");
			public static string Continue => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MindfulBreathing/Continue");
			public static string End => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/MindfulBreathing/End");
		}
		/// <summary>
		/// Each button has its own key, so one label can be reworded without touching the other.
		/// </summary>
		public static class SameOrDifferent
		{
			public static string DifferentButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/SameOrDifferent/DifferentButton");
			public static string SameButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Activity/SameOrDifferent/SameButton");
		}
	}
	/// <summary>
	/// Not to be confused with Filters.Categories.ActivityCategory, which is a property. This class
	/// holds names of single categories.
	/// </summary>
	public static class ActivityCategory
	{
		public static string LevelStorybooksSimplified => global::Client.Localisation.LocalisationManager.GetLocalisation("ActivityCategory/LevelStorybooksSimplified");
		public static string NurseryRhymes => global::Client.Localisation.LocalisationManager.GetLocalisation("ActivityCategory/NurseryRhymes");
	}
	/// <summary>
	/// The texts sit one level further down, in Popup. The outer class has no text itself, so
	/// ActivitySwap alone cannot be used as a string.
	/// </summary>
	public static class ActivitySwap
	{
		public static class Popup
		{
			/// <summary>
			/// Body, Button and Title are the three texts of one popup key branch. They are fetched
			/// separately, so read them together if a language change may fall between the reads.
			/// </summary>
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("ActivitySwap/Popup/Body");
			public static string Button => global::Client.Localisation.LocalisationManager.GetLocalisation("ActivitySwap/Popup/Button");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("ActivitySwap/Popup/Title");
		}
	}
	/// <summary>
	/// A top-level class; InspectClass has a nested one with the same name. Inside InspectClass the
	/// bare name AddStudent means the nested one, so these texts need Strings.AddStudent there.
	/// </summary>
	public static class AddStudent
	{
		public static string Add => global::Client.Localisation.LocalisationManager.GetLocalisation("AddStudent/Add");
		public static string Age => global::Client.Localisation.LocalisationManager.GetLocalisation("AddStudent/Age");
		/// <summary>
		/// DefaultName and Name are different entries: the first key ends in DefaultName, the
		/// second in Name. Neither falls back to the other in this class.
		/// </summary>
		public static string DefaultName => global::Client.Localisation.LocalisationManager.GetLocalisation("AddStudent/DefaultName");
		public static string Name => global::Client.Localisation.LocalisationManager.GetLocalisation("AddStudent/Name");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("AddStudent/Title");
	}
	/// <summary>
	/// The branch with the most levels in this class: the path
	/// Admin/Edit/Warning/Email/Exists/Title has six segments.
	/// </summary>
	public static class Admin
	{
		/// <summary>
		/// Classes, Teachers and Title occur again in nested classes below. Tabs.Classes and
		/// Tabs.Teachers have their own entries, so a heading and its tab can be worded
		/// differently.
		/// </summary>
		public static string Classes => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Classes");
		public static string ClassName => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/ClassName");
		/// <summary>
		/// Has an entry apart from Common.Confirm. Code that wants the shared wording has to ask
		/// for the one in Common.
		/// </summary>
		public static string Confirm => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Confirm");
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Description");
		/// <summary>
		/// EnglishName and FullName have matching messages in Edit.Error, called EnglishNameNeeded
		/// and FullNameNeeded.
		/// </summary>
		public static string EnglishName => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/EnglishName");
		public static string FullName => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/FullName");
		/// <summary>
		/// Student and Students are separate entries, because a plural cannot be formed from the
		/// singular by code in each language. The caller chooses by the number it has.
		/// </summary>
		public static string Student => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Student");
		public static string Students => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Students");
		public static string TeacherName => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/TeacherName");
		public static string Teachers => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Teachers");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Title");
		/// <summary>
		/// Serves just as a segment between Admin and Add; the labels themselves are in the class
		/// inside it.
		/// </summary>
		public static class Buttons
		{
			public static class Add
			{
				/// <summary>
				/// Class is spelled with a capital and so is not the C# keyword class. It can be
				/// used as a property name without the @ sign.
				/// </summary>
				public static string Class => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Buttons/Add/Class");
				public static string Student => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Buttons/Add/Student");
				public static string Teacher => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Buttons/Add/Teacher");
			}
		}
		/// <summary>
		/// Title is a class in here, not a text. Edit.Title.AddClass is a string, while Edit.Title
		/// by itself does not compile as one.
		/// </summary>
		public static class Edit
		{
			/// <summary>
			/// A text that the caller asks for by itself; reading this property generates nothing.
			/// </summary>
			public static string Generated => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Generated");
			public static string NamePlaceholder => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/NamePlaceholder");
			/// <summary>
			/// The key is Admin/Edit/Reset, apart from Common/Reset.
			/// </summary>
			public static string Reset => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Reset");
			/// <summary>
			/// The four messages share the ending Needed, but each has its own key. The checks
			/// behind them are not made here.
			/// </summary>
			public static class Error
			{
				public static string ClassNameNeeded => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Error/ClassNameNeeded");
				public static string EnglishNameNeeded => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Error/EnglishNameNeeded");
				public static string FullNameNeeded => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Error/FullNameNeeded");
				public static string TeacherNameNeeded => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Error/TeacherNameNeeded");
			}
			/// <summary>
			/// Pairs Add and Edit with Class, Student and Teacher, which gives 2 x 3 = 6 titles. A
			/// caller that knows the action and the kind still has to name one property; no lookup
			/// by parts is offered.
			/// </summary>
			public static class Title
			{
				public static string AddClass => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/AddClass");
				public static string AddStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/AddStudent");
				public static string AddTeacher => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/AddTeacher");
				public static string EditClass => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/EditClass");
				public static string EditStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/EditStudent");
				public static string EditTeacher => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Title/EditTeacher");
			}
			/// <summary>
			/// Email and FullName are classes here, each with an Exists class that holds a Title
			/// and a Description. The two halves of a warning must be read from the same Exists
			/// class to fit together.
			/// </summary>
			public static class Warning
			{
				public static class Email
				{
					/// <summary>
					/// This Exists class and the one under FullName have the same two members. What
					/// tells them apart is the segment before, Email or FullName.
					/// </summary>
					public static class Exists
					{
						public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Warning/Email/Exists/Description");
						public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Warning/Email/Exists/Title");
					}
				}
				/// <summary>
				/// Inside this class FullName means the class itself, which hides the property
				/// Admin.FullName.
				/// </summary>
				public static class FullName
				{
					public static class Exists
					{
						public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Warning/FullName/Exists/Description");
						public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Edit/Warning/FullName/Exists/Title");
					}
				}
			}
		}
		/// <summary>
		/// CloudCode has a class with this name too. That one holds the subject and body of an
		/// invitation, this one the texts for its state.
		/// </summary>
		public static class Onboarding
		{
			public static class Class
			{
				/// <summary>
				/// Pending and Sent are two fixed texts; the caller has to know the state of the
				/// invitation and pick.
				/// </summary>
				public static class Invites
				{
					public static string Pending => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Onboarding/Class/Invites/Pending");
					public static string Sent => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Onboarding/Class/Invites/Sent");
				}
			}
		}
		public static class Seach
		{
			public static string Placeholder => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Seach/Placeholder");
		}
		/// <summary>
		/// The two tab labels have the same names as properties of Admin. From inside Tabs the bare
		/// names give the labels, from the level of Admin the other entries.
		/// </summary>
		public static class Tabs
		{
			public static string Classes => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Tabs/Classes");
			public static string Teachers => global::Client.Localisation.LocalisationManager.GetLocalisation("Admin/Tabs/Teachers");
		}
	}
	/// <summary>
	/// The four numbered groups have twins in Level with the same property names but keys that
	/// start with Level/. Use the branch that suits the place, since the entries can differ.
	/// </summary>
	public static class AgeGroup
	{
		/// <summary>
		/// The number is part of the name. There is no access by index, so a caller that has a
		/// group number needs its own switch from 1 to 4.
		/// </summary>
		public static string AgeGroup1 => global::Client.Localisation.LocalisationManager.GetLocalisation("AgeGroup/AgeGroup1");
		public static string AgeGroup2 => global::Client.Localisation.LocalisationManager.GetLocalisation("AgeGroup/AgeGroup2");
		public static string AgeGroup3 => global::Client.Localisation.LocalisationManager.GetLocalisation("AgeGroup/AgeGroup3");
		public static string AgeGroup4 => global::Client.Localisation.LocalisationManager.GetLocalisation("AgeGroup/AgeGroup4");
		/// <summary>
		/// A member named for a level among the age groups. Level has no counterpart to it, and
		/// AgeGroup none to Level.NoLevel.
		/// </summary>
		public static string LevelMulti => global::Client.Localisation.LocalisationManager.GetLocalisation("AgeGroup/LevelMulti");
	}
	/// <summary>
	/// The property names in this branch are those of entries in the Info.plist file of an Apple
	/// app, so their spelling is set by the platform.
	/// </summary>
	public static class AppData
	{
		/// <summary>
		/// On Apple systems this entry is the reason that is shown to the user when an app asks for
		/// the microphone.
		/// </summary>
		public static string NSMicrophoneUsageDescription => global::Client.Localisation.LocalisationManager.GetLocalisation("AppData/NSMicrophoneUsageDescription");
		/// <summary>
		/// Two app branches follow with the same two members. Take both names of an app from the
		/// same branch, or the display name and the bundle name belong to different apps.
		/// </summary>
		public static class WrenfoldTeacherPlatform
		{
			/// <summary>
			/// In an Info.plist the display name is what the user sees under the icon, while
			/// CFBundleName is a short name for the bundle. They have separate keys because they
			/// may differ.
			/// </summary>
			public static string CFBundleDisplayName => global::Client.Localisation.LocalisationManager.GetLocalisation("AppData/WrenfoldTeacherPlatform/CFBundleDisplayName");
			public static string CFBundleName => global::Client.Localisation.LocalisationManager.GetLocalisation("AppData/WrenfoldTeacherPlatform/CFBundleName");
		}
		public static class WrenfoldWorld
		{
			public static string CFBundleDisplayName => global::Client.Localisation.LocalisationManager.GetLocalisation("AppData/WrenfoldWorld/CFBundleDisplayName");
			public static string CFBundleName => global::Client.Localisation.LocalisationManager.GetLocalisation("AppData/WrenfoldWorld/CFBundleName");
		}
	}
	/// <summary>
	/// Current, New and RetypeNew are entries apart from those in PasswordRecovery, which has
	/// NewPassword and NewPasswordConfirm for its own fields.
	/// </summary>
	public static class ChangePassword
	{
		public static string Current => global::Client.Localisation.LocalisationManager.GetLocalisation("ChangePassword/Current");
		/// <summary>
		/// New is a legal property name because the C# keyword new starts with a small letter.
		/// </summary>
		public static string New => global::Client.Localisation.LocalisationManager.GetLocalisation("ChangePassword/New");
		public static string PasswordChanged => global::Client.Localisation.LocalisationManager.GetLocalisation("ChangePassword/PasswordChanged");
		public static string RetypeNew => global::Client.Localisation.LocalisationManager.GetLocalisation("ChangePassword/RetypeNew");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("ChangePassword/Title");
	}
	/// <summary>
	/// Has no texts of its own. They are in the two classes below, so the shortest key in this
	/// branch has three segments.
	/// </summary>
	public static class Classroom
	{
		/// <summary>
		/// YesLabel and NoLabel go with the Message of this popup. Options.LogoutConfirmation has
		/// its own pair, so the answers are not shared between popups.
		/// </summary>
		public static class MaterialsListPopup
		{
			public static string Message => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/MaterialsListPopup/Message");
			public static string NoLabel => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/MaterialsListPopup/NoLabel");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/MaterialsListPopup/Title");
			public static string YesLabel => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/MaterialsListPopup/YesLabel");
		}
		/// <summary>
		/// Separate texts with no order among them here. If they describe steps, the sequence is
		/// kept by the caller.
		/// </summary>
		public static class PreLesson
		{
			public static string DataSync => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/PreLesson/DataSync");
			public static string Materials => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/PreLesson/Materials");
			public static string PushLearningData => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/PreLesson/PushLearningData");
			public static string UpdateSchedulerProgression => global::Client.Localisation.LocalisationManager.GetLocalisation("Classroom/PreLesson/UpdateSchedulerProgression");
		}
	}
	/// <summary>
	/// Holds texts for an empty list as well as for a filled one. None of them looks at the list,
	/// so the caller tests for empty first.
	/// </summary>
	public static class ClassSelect
	{
		public static string NoClass => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/NoClass");
		/// <summary>
		/// MyClasses has a property with the same name and another key. The same state can thus be
		/// worded differently in the two places.
		/// </summary>
		public static string NoClassAssigned => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/NoClassAssigned");
		public static string Reminder => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/Reminder");
		public static string SelectAClass => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/SelectAClass");
		public static string Skip => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/Skip");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/Title");
		/// <summary>
		/// ViewMyClasses and ViewOtherClasses are a pair. They are labels only, and reading one
		/// changes no view.
		/// </summary>
		public static string ViewMyClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/ViewMyClasses");
		public static string ViewOtherClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/ViewOtherClasses");
		/// <summary>
		/// Tells apart two cases: NoAssignedClasses and NoOtherClasses. With both lists empty the
		/// caller has to decide which to show, or to show both.
		/// </summary>
		public static class Notification
		{
			public static string NoAssignedClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/Notification/NoAssignedClasses");
			public static string NoOtherClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/Notification/NoOtherClasses");
		}
		/// <summary>
		/// Show and Hide also exist in Common. These two are entries of their own, so the wording
		/// can fit the list of other classes.
		/// </summary>
		public static class OtherClasses
		{
			public static string Hide => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/OtherClasses/Hide");
			public static string Show => global::Client.Localisation.LocalisationManager.GetLocalisation("ClassSelect/OtherClasses/Show");
		}
	}
	/// <summary>
	/// The keys of this branch start with CloudCode, but the lookup is the same local call as for
	/// the others. Reading a property here starts no request to a server.
	/// </summary>
	public static class CloudCode
	{
		public static class BeginStudentSession
		{
			/// <summary>
			/// Has two texts for two separate failures, StudentInUse and StudentNotFound. A caller
			/// needs the cause of the failure before it can choose.
			/// </summary>
			public static class Error
			{
				public static string StudentInUse => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/BeginStudentSession/Error/StudentInUse");
				public static string StudentNotFound => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/BeginStudentSession/Error/StudentNotFound");
			}
		}
		/// <summary>
		/// The name HomePlay is used for three classes: this one, Dashboard.HomePlay and the one at
		/// the top level. Inside CloudCode the bare name means this one.
		/// </summary>
		public static class HomePlay
		{
			public static string NewHomePlayReady => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/HomePlay/NewHomePlayReady");
		}
		public static class Onboarding
		{
			/// <summary>
			/// Subject and Body make up one message in the current language. Read both at the same
			/// time, otherwise a change of language between them could mix two languages.
			/// </summary>
			public static class Invite
			{
				public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/Onboarding/Invite/Body");
				public static string Subject => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/Onboarding/Invite/Subject");
			}
		}
		/// <summary>
		/// Texts for the outcome of a password recovery. The top-level PasswordRecovery class has
		/// the labels and the mail, and from inside CloudCode it has to be written as
		/// Strings.PasswordRecovery.
		/// </summary>
		public static class PasswordRecovery
		{
			/// <summary>
			/// Sent and Success are two different results with two keys, so do not use one for the
			/// other.
			/// </summary>
			public static string Sent => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/PasswordRecovery/Sent");
			public static string Success => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/PasswordRecovery/Success");
			public static class Error
			{
				/// <summary>
				/// The key differs from Common/Error/CodeInvalid, and also in word order:
				/// InvalidCode here, CodeInvalid there.
				/// </summary>
				public static string InvalidCode => global::Client.Localisation.LocalisationManager.GetLocalisation("CloudCode/PasswordRecovery/Error/InvalidCode");
			}
		}
	}
	/// <summary>
	/// Short words that are not tied to one place. Other branches have entries of the same name,
	/// such as DIYLessons.Cancel; this class is not a fallback for them, as each key is looked up
	/// by itself.
	/// </summary>
	public static class Common
	{
		public static string Apply => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Apply");
		/// <summary>
		/// SetupFlow.Common has a Back of its own, and LessonPreview one that starts with a small
		/// letter. All three keys are independent.
		/// </summary>
		public static string Back => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Back");
		public static string Cancel => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Cancel");
		public static string Close => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Close");
		public static string Confirm => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Confirm");
		public static string ContactUs => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/ContactUs");
		public static string Email => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Email");
		/// <summary>
		/// Hide and Show are two entries that a toggle needs both of. The caller swaps the text
		/// when its state changes.
		/// </summary>
		public static string Hide => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Hide");
		/// <summary>
		/// One property name with three keys: Common/Login, AccountLogin/Login and
		/// Connection/Error/Login. The last belongs to the error texts and does not fit a button.
		/// </summary>
		public static string Login => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Login");
		public static string Okay => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Okay");
		public static string Overview => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Overview");
		public static string Password => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Password");
		public static string Reset => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Reset");
		public static string Show => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Show");
		/// <summary>
		/// ClassSelect.Skip and AccountLogin.Wechat.Skip have their own keys. A change to the entry
		/// for this one does not reach them.
		/// </summary>
		public static string Skip => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Skip");
		public static string Submit => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Submit");
		public static string Verify => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Verify");
		/// <summary>
		/// The checks that lead to these messages are made elsewhere. A property here returns its
		/// text whether or not there is an error.
		/// </summary>
		public static class Error
		{
			/// <summary>
			/// Code and CodeInvalid are two entries. Inside this class the bare name Code means
			/// this property, not PasswordRecovery.Code.
			/// </summary>
			public static string Code => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/Code");
			public static string CodeInvalid => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/CodeInvalid");
			public static string CountryCodeNotFound => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/CountryCodeNotFound");
			public static string EmailInvalid => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/EmailInvalid");
			public static string EmailNotFound => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/EmailNotFound");
			public static string Occurred => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/Occurred");
			/// <summary>
			/// PasswordMatch and PasswordShort answer two different checks. The property gives no
			/// minimum length as a number, so a caller that needs one must get it from the check
			/// itself.
			/// </summary>
			public static string PasswordMatch => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/PasswordMatch");
			public static string PasswordShort => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/PasswordShort");
			/// <summary>
			/// PhoneInvalid and PhoneRequest differ in the key alone as far as this class shows;
			/// the caller has to know which case it has.
			/// </summary>
			public static string PhoneInvalid => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/PhoneInvalid");
			public static string PhoneRequest => global::Client.Localisation.LocalisationManager.GetLocalisation("Common/Error/PhoneRequest");
		}
	}
	/// <summary>
	/// All texts are in Error. They are separate strings and not exception types, so a caller maps
	/// a failure to one of them by itself.
	/// </summary>
	public static class Connection
	{
		public static class Error
		{
			public static string AuthDown => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/AuthDown");
			/// <summary>
			/// ClassNotLoaded, MyLessonsNotLoaded and NotLoaded go from special to general. No
			/// fallback is built in: if the special entry is asked for, the general one is not
			/// tried by this class.
			/// </summary>
			public static string ClassNotLoaded => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/ClassNotLoaded");
			/// <summary>
			/// CourseNotSaved and LessonNotSaved are for saving, the NotLoaded group for loading.
			/// Choose by the direction of the failed transfer.
			/// </summary>
			public static string CourseNotSaved => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/CourseNotSaved");
			public static string LessonNotSaved => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/LessonNotSaved");
			public static string Login => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/Login");
			public static string MyLessonsNotLoaded => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/MyLessonsNotLoaded");
			public static string NoInternet => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/NoInternet");
			public static string NotLoaded => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/NotLoaded");
			/// <summary>
			/// A text in the Error class; reading it does not repeat the failed request.
			/// </summary>
			public static string Retry => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/Retry");
			/// <summary>
			/// SessionExpired and StudentSessionExpired have separate keys, so the caller must know
			/// whose session has ended.
			/// </summary>
			public static string SessionExpired => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/SessionExpired");
			public static string State => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/State");
			public static string StudentSessionExpired => global::Client.Localisation.LocalisationManager.GetLocalisation("Connection/Error/StudentSessionExpired");
		}
	}
	/// <summary>
	/// The single entry has the key Content/Completed. LearningJourney.Completed is another one
	/// with the same last segment.
	/// </summary>
	public static class Content
	{
		public static string Completed => global::Client.Localisation.LocalisationManager.GetLocalisation("Content/Completed");
	}
	/// <summary>
	/// The value is one string, whatever it contains. A caller that wants single symbols has to
	/// split it.
	/// </summary>
	public static class Currency
	{
		public static string AllSymbols => global::Client.Localisation.LocalisationManager.GetLocalisation("Currency/AllSymbols");
	}
	/// <summary>
	/// A top-level class with the same name as Units.Curriculum and the property Help.Curriculum.
	/// Inside Units, Strings.Curriculum has to be written to reach this one.
	/// </summary>
	public static class Curriculum
	{
		public static string Courses => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Courses");
		/// <summary>
		/// A C# member may not be named like the class that directly contains it, so a property
		/// called Curriculum could not stand here. The key ends in CurriculumText as well.
		/// </summary>
		public static string CurriculumText => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/CurriculumText");
		public static string Introduction => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Introduction");
		public static string Workbook => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Workbook");
		/// <summary>
		/// Two breadcrumb texts, one for a group and one for a level. They get no name or number
		/// passed in, so a caller must add such a value if the text calls for it.
		/// </summary>
		public static class Phonics
		{
			public static string PhonicsGroupBreadcrumb => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Phonics/PhonicsGroupBreadcrumb");
			public static string PhonicsLevelBreadcrumb => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Phonics/PhonicsLevelBreadcrumb");
		}
		/// <summary>
		/// The members come in groups with one prefix: Basic, Combined and Storybooks each have
		/// Curriculum, Features and SubTitle, 3 x 3 = 9 entries. Keep to one prefix when filling
		/// one choice.
		/// </summary>
		public static class Selection
		{
			public static string BasicCurriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/BasicCurriculum");
			/// <summary>
			/// One string for the features of this choice. If they are to appear as a list, the
			/// caller or the text itself has to provide the breaks.
			/// </summary>
			public static string BasicFeatures => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/BasicFeatures");
			public static string BasicSubTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/BasicSubTitle");
			/// <summary>
			/// Blended and Digital have a Blurb and a Title each, unlike the groups with
			/// Curriculum, Features and SubTitle.
			/// </summary>
			public static string BlendedBlurb => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/BlendedBlurb");
			public static string BlendedTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/BlendedTitle");
			public static string CombinedCurriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/CombinedCurriculum");
			public static string CombinedFeatures => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/CombinedFeatures");
			public static string CombinedSubTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/CombinedSubTitle");
			public static string DigitalBlurb => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/DigitalBlurb");
			public static string DigitalTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/DigitalTitle");
			/// <summary>
			/// PhonicsTitle and TopicsTitle stand alone: there is no matching Blurb or SubTitle for
			/// them in this class.
			/// </summary>
			public static string PhonicsTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/PhonicsTitle");
			public static string StorybooksCurriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/StorybooksCurriculum");
			public static string StorybooksFeatures => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/StorybooksFeatures");
			public static string StorybooksSubTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/StorybooksSubTitle");
			public static string TopicsTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Curriculum/Selection/TopicsTitle");
		}
	}
	/// <summary>
	/// Swipe is a direct member, the rest is under Intro. To a caller this matters for the path
	/// alone: Customisation.Swipe has two segments in its key and Customisation.Intro.Boy three.
	/// </summary>
	public static class Customisation
	{
		public static string Swipe => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Swipe");
		public static class Intro
		{
			/// <summary>
			/// Boy, Girl and Gender are labels. The selected value is kept by the caller and should
			/// not be taken from these strings, which change with the language.
			/// </summary>
			public static string Boy => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/Boy");
			public static string EnterName => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/EnterName");
			public static string Gender => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/Gender");
			public static string Girl => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/Girl");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/Title");
			/// <summary>
			/// Confirm is a class here, so the text is Confirm.Text. Common.Confirm is a property
			/// and gives its text directly.
			/// </summary>
			public static class Confirm
			{
				public static string Text => global::Client.Localisation.LocalisationManager.GetLocalisation("Customisation/Intro/Confirm/Text");
			}
		}
	}
	/// <summary>
	/// Has a Title of its own, and several classes below have one too. A bare Title inside such a
	/// class means its own, not Dashboard.Title.
	/// </summary>
	public static class Dashboard
	{
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Title");
		/// <summary>
		/// Title and Description belong together under one prefix. Manage and Progression below
		/// have the same two members, so code for one tile can serve the others if it is handed the
		/// strings.
		/// </summary>
		public static class FreePlay
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/FreePlay/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/FreePlay/Title");
		}
		/// <summary>
		/// Offers separate texts for three states: available, completed and none. The state is not
		/// known here, so the caller picks exactly one.
		/// </summary>
		public static class HomePlay
		{
			public static string HomePlayAvailable => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/HomePlay/HomePlayAvailable");
			public static string HomePlayCompleted => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/HomePlay/HomePlayCompleted");
			public static string NoHomePlay => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/HomePlay/NoHomePlay");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/HomePlay/Title");
		}
		/// <summary>
		/// A class, whereas MainBar.LearningProgress and MiniReport.LearningProgress are
		/// properties. Inside MainBar the bare name means its property.
		/// </summary>
		public static class LearningProgress
		{
			public static string IntroductionsLevel => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/LearningProgress/IntroductionsLevel");
			/// <summary>
			/// Returns the label without a figure, as no progress value is passed to the lookup.
			/// </summary>
			public static string OverallLevelProgression => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/LearningProgress/OverallLevelProgression");
			/// <summary>
			/// Phonics, Sentences and Words are plural labels for three kinds of learning element.
			/// No enum value is converted here, so the caller needs its own mapping to these
			/// properties.
			/// </summary>
			public static class LearningElementType
			{
				public static string Phonics => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/LearningProgress/LearningElementType/Phonics");
				public static string Sentences => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/LearningProgress/LearningElementType/Sentences");
				public static string Words => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/LearningProgress/LearningElementType/Words");
			}
		}
		/// <summary>
		/// A class with further levels for tabs, filters and headers. MainBar.Library, Help.Library
		/// and SideBar.Library are properties with keys of their own.
		/// </summary>
		public static class Library
		{
			public static string AllUnits => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/AllUnits");
			/// <summary>
			/// Sits next to Header and Preview at the level of the library as a whole; the classes
			/// below go into its parts.
			/// </summary>
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Description");
			public static string Header => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Header");
			public static string Preview => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Preview");
			public static string Resources => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Resources");
			/// <summary>
			/// Digital and NonDigital cover the two cases of a yes or no choice. The caller passes
			/// no flag and names one property.
			/// </summary>
			public static class Body
			{
				public static string Digital => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Body/Digital");
				public static string NonDigital => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Body/NonDigital");
			}
			/// <summary>
			/// Dashboard/Library/Filters is not the top-level Filters branch. Its Categories is a
			/// property, while Strings.Filters.Categories is a class with one text per category.
			/// </summary>
			public static class Filters
			{
				public static string Categories => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Filters/Categories");
				public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Filters/Title");
			}
			/// <summary>
			/// Holds TitleLibrary and TitleResources side by side, so the caller decides which of
			/// the two headings applies.
			/// </summary>
			public static class HeaderSection
			{
				/// <summary>
				/// Separate from Filters.Categories.Search at the top level, which has its own key.
				/// </summary>
				public static string Search => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/HeaderSection/Search");
				public static string SelectUnit => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/HeaderSection/SelectUnit");
				public static string TitleLibrary => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/HeaderSection/TitleLibrary");
				public static string TitleResources => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/HeaderSection/TitleResources");
			}
			public static class Notication
			{
				public static string PleaseSelectAUnit => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Notication/PleaseSelectAUnit");
			}
			/// <summary>
			/// Tab labels only: no order or count of tabs is fixed by this class. The members are
			/// sorted by name, so the order on the screen has to come from the caller.
			/// </summary>
			public static class Tabs
			{
				public static string ArtsnCrafts => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/ArtsnCrafts");
				public static string GamesnActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/GamesnActivities");
				/// <summary>
				/// LevelStorybooks and MoverStorybooks have their own labels beside
				/// StorybooksTitle. The three are read one by one, and none includes another.
				/// </summary>
				public static string LevelStorybooks => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/LevelStorybooks");
				public static string MoverStorybooks => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/MoverStorybooks");
				public static string Songs => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/Songs");
				public static string StorybooksTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/StorybooksTitle");
				public static string WorkSheets => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Library/Tabs/WorkSheets");
			}
		}
		/// <summary>
		/// Library and LearningProgress are properties here but classes one level up. Code inside
		/// MainBar that wants the classes has to write Dashboard.Library or
		/// Dashboard.LearningProgress.
		/// </summary>
		public static class MainBar
		{
			public static string LearningProgress => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/MainBar/LearningProgress");
			public static string Library => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/MainBar/Library");
			/// <summary>
			/// Dashboard.Welcome.NowPractising has the same last segment and another key. Whoever
			/// rewords the text should look at both entries.
			/// </summary>
			public static string NowPractising => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/MainBar/NowPractising");
			public static string Reports => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/MainBar/Reports");
			/// <summary>
			/// A property named Welcome next to a class Dashboard.Welcome. This is allowed because
			/// the two are declared in different classes.
			/// </summary>
			public static string Welcome => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/MainBar/Welcome");
		}
		/// <summary>
		/// Has the same pair of members as FreePlay, but its keys start with Dashboard/Manage.
		/// </summary>
		public static class Manage
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Manage/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Manage/Title");
		}
		/// <summary>
		/// One text under a long class name. Dashboard contains several classes that start with
		/// ParentDashboard; the rest of the name separates their keys.
		/// </summary>
		public static class ParentDashboardConfirmation
		{
			public static string SavedPlayTimeBody => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardConfirmation/SavedPlayTimeBody");
		}
		public static class ParentDashboardOverview
		{
			public static string ViewAllUnits => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardOverview/ViewAllUnits");
		}
		/// <summary>
		/// Body, ButtonText and NoReports resemble Body, Button and NoReports in
		/// InspectClass.Reports. The entries are separate, and so are the names ButtonText and
		/// Button.
		/// </summary>
		public static class ParentDashboardReports
		{
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/Body");
			public static string ButtonText => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/ButtonText");
			/// <summary>
			/// The caller has to count the reports first. This property returns the text for an
			/// empty list even if there are reports.
			/// </summary>
			public static string NoReports => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/NoReports");
			public static string Opened => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/Opened");
			public static string SpeechBubbleText => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/SpeechBubbleText");
			/// <summary>
			/// A phrase with its own key. If it is put into another sentence, keep in mind that the
			/// word form and the word order depend on the language.
			/// </summary>
			public static string YourChild => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardReports/YourChild");
		}
		public static class ParentDashboardSettings
		{
			public static string AvatarName => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardSettings/AvatarName");
		}
		/// <summary>
		/// Body and EnterButton are read for one view. Dashboard.Welcome is another class, with
		/// texts for a child and a parent button.
		/// </summary>
		public static class ParentDashboardWelcome
		{
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardWelcome/Body");
			public static string EnterButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/ParentDashboardWelcome/EnterButton");
		}
		/// <summary>
		/// Two texts for two modes. The mode itself is not stored or read here, and the strings
		/// should not be compared to find it, as they change with the language.
		/// </summary>
		public static class PlayMode
		{
			public static string ClassroomSyncedPractice => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/PlayMode/ClassroomSyncedPractice");
			public static string FreeLearning => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/PlayMode/FreeLearning");
		}
		/// <summary>
		/// Inside Dashboard the bare name Progression means this class. The top-level one, with the
		/// skills and strengths, needs Strings.Progression.
		/// </summary>
		public static class Progression
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Progression/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Progression/Title");
		}
		/// <summary>
		/// Under Dashboard; the top-level Settings class has no member in common with it.
		/// </summary>
		public static class Settings
		{
			public static string LanguageWord => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/LanguageWord");
			public static string Password => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/Password");
			public static string SaveButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/SaveButton");
			/// <summary>
			/// SelectPlayDuration has a second entry in HomePlaySettings. This one comes with a
			/// text in SelectPlayDurationBody; the other comes with the names of the durations.
			/// </summary>
			public static string SelectPlayDuration => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/SelectPlayDuration");
			public static string SelectPlayDurationBody => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/SelectPlayDurationBody");
			public static string TeachingCultureTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/TeachingCultureTitle");
			public static string Username => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Settings/Username");
		}
		/// <summary>
		/// SettingsExplanation is also a property of HomePlay.BlockerScreen. The class in front of
		/// the name decides which key is used.
		/// </summary>
		public static class SettingsOnboarding
		{
			public static string SettingsConfirmation => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/SettingsOnboarding/SettingsConfirmation");
			public static string SettingsExplanation => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/SettingsOnboarding/SettingsExplanation");
			public static string ViewReportsAndSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/SettingsOnboarding/ViewReportsAndSettings");
		}
		/// <summary>
		/// Each button has two texts, Main and Sub. Take both from the same side, Child or Parent,
		/// since nothing in this class ties them together.
		/// </summary>
		public static class Welcome
		{
			public static string ChildButtonMain => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Welcome/ChildButtonMain");
			public static string ChildButtonSub => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Welcome/ChildButtonSub");
			public static string NowPractising => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Welcome/NowPractising");
			public static string ParentButtonMain => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Welcome/ParentButtonMain");
			public static string ParentButtonSub => global::Client.Localisation.LocalisationManager.GetLocalisation("Dashboard/Welcome/ParentButtonSub");
		}
	}
	/// <summary>
	/// One entry for an offer to play once more. LearningJourney.LearnAgain has a similar name and
	/// a different key.
	/// </summary>
	public static class DigitalActivities
	{
		public static string PracticeAgain => global::Client.Localisation.LocalisationManager.GetLocalisation("DigitalActivities/PracticeAgain");
	}
	/// <summary>
	/// Activity, Cancel, Change, Edit and the other direct members are plain texts. LessonEdit has
	/// a nested class called Activity, so that name changes its meaning one level down.
	/// </summary>
	public static class DIYLessons
	{
		public static string Activity => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Activity");
		public static string Add => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Add");
		/// <summary>
		/// A text for a breadcrumb, apart from Title, so the two can have different lengths.
		/// </summary>
		public static string BreadCrumbName => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/BreadCrumbName");
		/// <summary>
		/// Has a key of its own and does not pass on to Common.Cancel.
		/// </summary>
		public static string Cancel => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Cancel");
		public static string Change => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Change");
		public static string Create => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Create");
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Description");
		/// <summary>
		/// Discard, Cancel and Remove are three separate entries. The deed behind each button is
		/// the caller's, and the text alone does not carry it out.
		/// </summary>
		public static string Discard => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Discard");
		public static string Edit => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Edit");
		public static string LearningOutcome => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LearningOutcome");
		public static string LessonName => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonName");
		public static string Remove => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Remove");
		public static string Save => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Save");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Title");
		/// <summary>
		/// Title and Description of one popup. InfoPopup and SaveLessonPopup each have a
		/// Description too, so the class name has to be given.
		/// </summary>
		public static class AgeGroupsPopup
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/AgeGroupsPopup/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/AgeGroupsPopup/Title");
		}
		/// <summary>
		/// A single message for a missing lesson name. The test for an empty name is made by the
		/// caller.
		/// </summary>
		public static class Error
		{
			public static string EnterLessonName => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Error/EnterLessonName");
		}
		/// <summary>
		/// Each group is a class with a Title and no more. The extra level follows from keys such
		/// as DIYLessons/Groups/Song/Title, in which Title is a segment of its own.
		/// </summary>
		public static class Groups
		{
			public static class ClassroomActivity
			{
				public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Groups/ClassroomActivity/Title");
			}
			public static class Song
			{
				public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Groups/Song/Title");
			}
			/// <summary>
			/// Written StoryBook with a capital B, while Reports.ParentReport.Storybook has a small
			/// one. C# tells the two spellings apart.
			/// </summary>
			public static class StoryBook
			{
				public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Groups/StoryBook/Title");
			}
			public static class Worksheet
			{
				public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Groups/Worksheet/Title");
			}
		}
		/// <summary>
		/// Labels for the sections of one popup. A section without content has to be left out by
		/// the caller, since the label is returned in any case.
		/// </summary>
		public static class InfoPopup
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Description");
			public static string Instructions => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Instructions");
			public static string Materials => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Materials");
			public static string Procedure => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Procedure");
			public static string SuitableFor => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/SuitableFor");
			public static string Tips => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Tips");
			public static string Variations => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/InfoPopup/Variations");
		}
		/// <summary>
		/// TimeEstimate is here and again in Activity. The first has the key
		/// DIYLessons/LessonEdit/TimeEstimate, the second has Activity before the last segment.
		/// </summary>
		public static class LessonEdit
		{
			/// <summary>
			/// Returns the text without a lesson name. The caller adds the name, and should let the
			/// text decide where it goes, as the word order differs between languages.
			/// </summary>
			public static string CopyOf => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/CopyOf");
			public static string NoActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/NoActivities");
			public static string TimeEstimate => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/TimeEstimate");
			/// <summary>
			/// Three entries for a time: TimeEstimate, TimeEstimateMinute and
			/// TimeEstimateWithSeconds. No duration is passed in, so the caller first looks at its
			/// own value and then names the form that fits it.
			/// </summary>
			public static class Activity
			{
				public static string TimeEstimate => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/Activity/TimeEstimate");
				public static string TimeEstimateMinute => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/Activity/TimeEstimateMinute");
				public static string TimeEstimateWithSeconds => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/LessonEdit/Activity/TimeEstimateWithSeconds");
			}
		}
		/// <summary>
		/// There are two pairs: Title with Description, and TitleUnsaved with DescriptionUnsaved.
		/// Mixing them would put the heading of one case over the text of the other.
		/// </summary>
		public static class SaveLessonPopup
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/SaveLessonPopup/Description");
			public static string DescriptionUnsaved => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/SaveLessonPopup/DescriptionUnsaved");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/SaveLessonPopup/Title");
			public static string TitleUnsaved => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/SaveLessonPopup/TitleUnsaved");
		}
		/// <summary>
		/// ChooseTopic and DragActivities are single texts. Inspiration has a Message with two more
		/// texts, Check and NoThanks, in a class of its own.
		/// </summary>
		public static class Tip
		{
			public static string ChooseTopic => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Tip/ChooseTopic");
			public static string DragActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Tip/DragActivities");
			/// <summary>
			/// Check and NoThanks are looked up apart from the Message, so all three have to be
			/// fetched for a complete tip.
			/// </summary>
			public static class Inspiration
			{
				public static string Check => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Tip/Inspiration/Check");
				public static string Message => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Tip/Inspiration/Message");
				public static string NoThanks => global::Client.Localisation.LocalisationManager.GetLocalisation("DIYLessons/Tip/Inspiration/NoThanks");
			}
		}
	}
	/// <summary>
	/// A class here, but a property in Progression. Inside Progression the bare name gives the
	/// string, and Ready is reached through Strings.FastTrack.
	/// </summary>
	public static class FastTrack
	{
		public static string Ready => global::Client.Localisation.LocalisationManager.GetLocalisation("FastTrack/Ready");
	}
	/// <summary>
	/// Title is at this level and the names of the filters are one level down.
	/// Dashboard.Library.Filters has another Title with another key.
	/// </summary>
	public static class Filters
	{
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Title");
		/// <summary>
		/// One label for each filter. They name the filters and not the choices within them, which
		/// have no entries in this class.
		/// </summary>
		public static class Categories
		{
			public static string ActivityCategory => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/ActivityCategory");
			public static string ActivityPools => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/ActivityPools");
			public static string ActivityType => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/ActivityType");
			/// <summary>
			/// Age, Duration, Search and Unit are common names that other classes use as well.
			/// Inside Categories the bare names mean these labels.
			/// </summary>
			public static string Age => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/Age");
			public static string Duration => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/Duration");
			public static string Search => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/Search");
			public static string Skills => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/Skills");
			public static string Unit => global::Client.Localisation.LocalisationManager.GetLocalisation("Filters/Categories/Unit");
		}
	}
	/// <summary>
	/// The name is also that of a namespace used elsewhere in this code, GameWorld.Learning.Core
	/// for example. Inside Strings the class comes first, so that namespace would need the global::
	/// prefix.
	/// </summary>
	public static class GameWorld
	{
		public static class MicrophonePrompt
		{
			/// <summary>
			/// IDidWell and ITryAgain are two answers. MicOverridePrompt has DidWell and TryAgain,
			/// without the I, under other keys.
			/// </summary>
			public static string IDidWell => global::Client.Localisation.LocalisationManager.GetLocalisation("GameWorld/MicrophonePrompt/IDidWell");
			public static string ITryAgain => global::Client.Localisation.LocalisationManager.GetLocalisation("GameWorld/MicrophonePrompt/ITryAgain");
		}
	}
	/// <summary>
	/// One help text per area. Admin, Class, Curriculum and Library are properties here, although
	/// Admin and Curriculum are also classes at the top level.
	/// </summary>
	public static class Help
	{
		public static string Admin => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/Admin");
		/// <summary>
		/// Valid as a name for the same reason as the Class label in Admin: only the word in small
		/// letters is reserved.
		/// </summary>
		public static string Class => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/Class");
		public static string Curriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/Curriculum");
		public static string Library => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/Library");
		public static string MyLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/MyLessons");
		/// <summary>
		/// A name with the kind of text in it. The other members of this class are named for the
		/// area alone.
		/// </summary>
		public static string ProfileTooltip => global::Client.Localisation.LocalisationManager.GetLocalisation("Help/ProfileTooltip");
	}
	/// <summary>
	/// The top-level class of this name. From inside Dashboard or CloudCode, which have their own,
	/// it is reached as Strings.HomePlay.
	/// </summary>
	public static class HomePlay
	{
		/// <summary>
		/// Returns the text at any time. Whether the play time is over has to be found out by the
		/// caller.
		/// </summary>
		public static string PlayTimeOver => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/PlayTimeOver");
		/// <summary>
		/// Titles and descriptions do not match one to one: there are three titles, for Menu, Play
		/// and Settings, and four descriptions, for DashboardSettings, LogOutSettings, Play and
		/// TimeSettings. The caller chooses each of them separately.
		/// </summary>
		public static class BlockerScreen
		{
			public static string DescriptionDashboardSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/DescriptionDashboardSettings");
			public static string DescriptionLogOutSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/DescriptionLogOutSettings");
			public static string DescriptionPlay => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/DescriptionPlay");
			public static string DescriptionTimeSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/DescriptionTimeSettings");
			/// <summary>
			/// IncorrectAnswer, PlaceholderAnswer and Question are texts around an answer. The
			/// right answer itself is not here, and the check is the caller's.
			/// </summary>
			public static string IncorrectAnswer => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/IncorrectAnswer");
			public static string PlaceholderAnswer => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/PlaceholderAnswer");
			public static string Question => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/Question");
			public static string SettingsExplanation => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/SettingsExplanation");
			public static string TitleMenu => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/TitleMenu");
			public static string TitlePlay => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/TitlePlay");
			public static string TitleSettings => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlay/BlockerScreen/TitleSettings");
		}
	}
	/// <summary>
	/// The lengths of play are spelled out in the names. A property returns a label and not a
	/// number, so the minutes have to be kept elsewhere and matched to the label by the caller.
	/// </summary>
	public static class HomePlaySettings
	{
		public static string FithteenMins => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/FithteenMins");
		public static string FiveMins => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/FiveMins");
		/// <summary>
		/// Written with a capital M in Mins. The Lessons class has a similar entry, FortyFivemins,
		/// with a small one and its own key.
		/// </summary>
		public static string FortyFiveMins => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/FortyFiveMins");
		public static string SelectPlayDuration => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/SelectPlayDuration");
		public static string ThirtyMins => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/ThirtyMins");
		/// <summary>
		/// A choice without a length. Code that turns labels into minutes needs a case of its own
		/// for it.
		/// </summary>
		public static string Unlimited => global::Client.Localisation.LocalisationManager.GetLocalisation("HomePlaySettings/Unlimited");
	}
	/// <summary>
	/// Covers a class page with its tabs. Lessons, History, Reports and Students appear in Tabs as
	/// labels, and the last three of them also as nested classes with the texts of the page.
	/// </summary>
	public static class InspectClass
	{
		/// <summary>
		/// Two forms of one text: this one and LessonsCompletedSingle. The number is not passed in,
		/// so a caller with 1 lesson has to ask for the single form itself.
		/// </summary>
		public static string LessonsCompleted => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/LessonsCompleted");
		public static string LessonsCompletedSingle => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/LessonsCompletedSingle");
		public static string LessonsRemaining => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/LessonsRemaining");
		/// <summary>
		/// Two states have entries here, complete and not started. There is none for a lesson under
		/// way, so a caller with such a state has no text for it in this pair.
		/// </summary>
		public static string LessonStatusComplete => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/LessonStatusComplete");
		public static string LessonStatusNotStarted => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/LessonStatusNotStarted");
		public static string NewStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/NewStudent");
		public static string NextUp => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/NextUp");
		public static string PlanLessonButton => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/PlanLessonButton");
		/// <summary>
		/// Inside InspectClass this hides the top-level AddStudent. It has one label; Add, Age,
		/// Name and the others are in the top-level class.
		/// </summary>
		public static class AddStudent
		{
			public static string Save => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/AddStudent/Save");
		}
		/// <summary>
		/// Texts about connecting a parent. EmailSent and NoEmail are results that the caller has
		/// to establish first; none of these properties sends or copies.
		/// </summary>
		public static class Connect
		{
			/// <summary>
			/// Copied and CopyToClipboard go with the state after and before copying. The caller
			/// changes from one to the other.
			/// </summary>
			public static string Copied => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/Copied");
			public static string CopyToClipboard => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/CopyToClipboard");
			/// <summary>
			/// The description is in two numbered entries. They have to be shown in that order by
			/// the caller, as no array holds them.
			/// </summary>
			public static string Description1 => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/Description1");
			public static string Description2 => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/Description2");
			public static string EmailParent => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/EmailParent");
			public static string EmailSent => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/EmailSent");
			public static string NoEmail => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/NoEmail");
			public static string ParentEmailAddress => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/ParentEmailAddress");
			/// <summary>
			/// Clipboard has an entry called Format. The property returns it as it is and fills
			/// nothing in; if it has places for values, the caller passes it to string.Format or
			/// the like.
			/// </summary>
			public static class Clipboard
			{
				public static string Format => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Connect/Clipboard/Format");
			}
		}
		/// <summary>
		/// ConnectButton, CreateButton and Copy are labels, EditStudentTitle is a heading. The
		/// class for picking a student has its own Title.
		/// </summary>
		public static class EditStudentPopup
		{
			public static string ConnectButton => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/EditStudentPopup/ConnectButton");
			public static string Copy => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/EditStudentPopup/Copy");
			public static string CreateButton => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/EditStudentPopup/CreateButton");
			public static string EditStudentTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/EditStudentPopup/EditStudentTitle");
		}
		/// <summary>
		/// Column labels such as Date, Lesson and Unit are mixed with texts for the content. The
		/// members are sorted by name, not by column.
		/// </summary>
		public static class History
		{
			public static string Date => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/Date");
			public static string Lesson => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/Lesson");
			public static string Me => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/Me");
			/// <summary>
			/// Replaces the table when there are no lessons. The caller counts them, because this
			/// class has no access to the data.
			/// </summary>
			public static string NoLessonsTaught => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/NoLessonsTaught");
			public static string TaughtBy => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/TaughtBy");
			public static string TimeSpent => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/TimeSpent");
			public static string Unit => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/Unit");
			/// <summary>
			/// Has words for two days, Today and Yesterday. An older date has no entry here and
			/// must be formatted by the caller.
			/// </summary>
			public static class When
			{
				public static string Today => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/When/Today");
				public static string Yesterday => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/History/When/Yesterday");
			}
		}
		/// <summary>
		/// NewStudent also exists one level up as InspectClass.NewStudent. Inside this class the
		/// bare name gives the entry with PickStudent in its key.
		/// </summary>
		public static class PickStudent
		{
			public static string NewStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/PickStudent/NewStudent");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/PickStudent/Title");
		}
		/// <summary>
		/// Named like the top-level Reports class, which holds the contents of the reports. This
		/// one has the texts around them, for the case without reports too.
		/// </summary>
		public static class Reports
		{
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Reports/Body");
			public static string Button => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Reports/Button");
			public static string NoReports => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Reports/NoReports");
		}
		/// <summary>
		/// The headers sort lessons by time: this week, next week and future. The dates are not
		/// compared here, so the limits between the groups are the caller's rule.
		/// </summary>
		public static class ScheduledLessons
		{
			public static string Header => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/Header");
			public static string ScheduleHeaderFuture => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/ScheduleHeaderFuture");
			public static string ScheduleHeaderNextWeek => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/ScheduleHeaderNextWeek");
			public static string ScheduleHeaderThisWeek => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/ScheduleHeaderThisWeek");
			/// <summary>
			/// Begins with Schedule and ends with Header like the other three, but has Term in the
			/// middle: ScheduleTermHeader and not ScheduleHeaderTerm.
			/// </summary>
			public static string ScheduleTermHeader => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/ScheduleTermHeader");
			public static string StartLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/StartLesson");
			public static string Warning => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/Warning");
			/// <summary>
			/// Two column headings with their own segment. The states shown in a status column are
			/// the LessonStatus texts higher up in InspectClass.
			/// </summary>
			public static class TableHeaders
			{
				public static string Duration => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/TableHeaders/Duration");
				public static string Status => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/ScheduledLessons/TableHeaders/Status");
			}
		}
		/// <summary>
		/// Actions, Cancel and Delete are texts for buttons and columns. Deleting needs more than
		/// this label: the property just returns a string.
		/// </summary>
		public static class Students
		{
			/// <summary>
			/// Hides nothing from outside, as no other class here has a member Actions. Cancel,
			/// Email, Name and Overview do occur elsewhere, with other keys.
			/// </summary>
			public static string Actions => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Actions");
			public static string Cancel => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Cancel");
			public static string Delete => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Delete");
			public static string Email => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Email");
			public static string LastConnected => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/LastConnected");
			public static string Name => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Name");
			public static string Overview => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Students/Overview");
		}
		/// <summary>
		/// Tab labels. Reports and ReportsAC are two entries, and the caller has to decide between
		/// them.
		/// </summary>
		public static class Tabs
		{
			public static string History => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Tabs/History");
			public static string Lessons => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Tabs/Lessons");
			public static string Reports => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Tabs/Reports");
			public static string ReportsAC => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Tabs/ReportsAC");
			public static string Students => global::Client.Localisation.LocalisationManager.GetLocalisation("InspectClass/Tabs/Students");
		}
	}
	/// <summary>
	/// Offers texts for lessons in different states: CompletePrevious, LearnNow, LearnAgain and
	/// Completed. Just one fits a lesson at a time, and the state is known to the caller alone.
	/// </summary>
	public static class LearningJourney
	{
		public static string Completed => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/Completed");
		public static string CompletePrevious => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/CompletePrevious");
		public static string LearnAgain => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/LearnAgain");
		/// <summary>
		/// LearningElements and LearningElementsList are two keys. The second is not a list in the
		/// C# sense but a single string.
		/// </summary>
		public static string LearningElements => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/LearningElements");
		public static string LearningElementsList => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/LearningElementsList");
		public static string LearnNow => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/LearnNow");
		public static string LessonInfo => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/LessonInfo");
		public static string StartLearning => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/StartLearning");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/Title");
		public static string WellDone => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/WellDone");
		public static string WhatsNext => global::Client.Localisation.LocalisationManager.GetLocalisation("LearningJourney/WhatsNext");
	}
	/// <summary>
	/// A prefix is meant to stand before another text. Fetch both in the same language before
	/// joining them, as this string is fixed once it has been read.
	/// </summary>
	public static class LessonOverview
	{
		public static string LanguageStructurePrefix => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonOverview/LanguageStructurePrefix");
	}
	/// <summary>
	/// Loading is also a property of SplashLogin. The texts are separate, so the two waiting
	/// screens can differ.
	/// </summary>
	public static class LessonPlay
	{
		public static string End => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPlay/End");
		public static string Loading => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPlay/Loading");
	}
	/// <summary>
	/// Duration and DurationRange are two forms, for one value and for a span. No minutes are
	/// passed in, so the caller chooses the form and supplies the numbers.
	/// </summary>
	public static class LessonPreview
	{
		/// <summary>
		/// The small first letter is taken over from the key LessonPreview/back. Common.Back and
		/// SetupFlow.Common.Back start with a capital.
		/// </summary>
		public static string back => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/back");
		public static string Duration => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/Duration");
		public static string DurationRange => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/DurationRange");
		public static string MaterialsList => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/MaterialsList");
		public static string ReadMore => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/ReadMore");
		public static string Start => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/Start");
		/// <summary>
		/// Entries of a menu. They are read one by one, so an entry that does not apply can be left
		/// out by the caller.
		/// </summary>
		public static class Dropdown
		{
			public static string PrintLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/Dropdown/PrintLesson");
			public static string SyncHomePlay => global::Client.Localisation.LocalisationManager.GetLocalisation("LessonPreview/Dropdown/SyncHomePlay");
		}
	}
	/// <summary>
	/// The lengths are in names such as Twentymins and ThirtyToFortyFiveMins. Note the two ways to
	/// write mins: a wrong capital is a compile error in C#, but in a key it is a different string.
	/// </summary>
	public static class Lessons
	{
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/Description");
		public static string FortyFivemins => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/FortyFivemins");
		/// <summary>
		/// A text for lessons that span several units. Whether that is so is decided outside this
		/// class.
		/// </summary>
		public static string MixedUnits => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/MixedUnits");
		public static string Thirtymins => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/Thirtymins");
		public static string ThirtyToFortyFiveMins => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/ThirtyToFortyFiveMins");
		public static string Twentymins => global::Client.Localisation.LocalisationManager.GetLocalisation("Lessons/Twentymins");
	}
	/// <summary>
	/// Repeats AgeGroup1 to AgeGroup4 from the AgeGroup class with keys that start with Level/.
	/// Each set has one extra member, NoLevel here and LevelMulti there, next to SectionTitle in
	/// this class.
	/// </summary>
	public static class Level
	{
		public static string AgeGroup1 => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/AgeGroup1");
		public static string AgeGroup2 => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/AgeGroup2");
		public static string AgeGroup3 => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/AgeGroup3");
		public static string AgeGroup4 => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/AgeGroup4");
		public static string NoLevel => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/NoLevel");
		public static string SectionTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("Level/SectionTitle");
	}
	public static class Libary
	{
		public static string DisplayAllActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("Libary/DisplayAllActivities");
	}
	/// <summary>
	/// Each step of loading has its own text. The steps are not in order here but sorted by name,
	/// so the sequence is that of the code that loads.
	/// </summary>
	public static class LoadingScreen
	{
		/// <summary>
		/// GettingThingsReady and GettingWorldReady differ in one word of the key. They are
		/// separate entries and can be worded without regard to each other.
		/// </summary>
		public static string GettingThingsReady => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/GettingThingsReady");
		public static string GettingWorldReady => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/GettingWorldReady");
		public static string LoadingAssets => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/LoadingAssets");
		public static string LoadingCurriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/LoadingCurriculum");
		public static string LoadingUserData => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/LoadingUserData");
		public static string LoggingOut => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/LoggingOut");
		public static string Restarting => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/Restarting");
		/// <summary>
		/// The text does not open a browser. It can be shown as long as the caller waits for one.
		/// </summary>
		public static string SignInInBrowser => global::Client.Localisation.LocalisationManager.GetLocalisation("LoadingScreen/SignInInBrowser");
	}
	/// <summary>
	/// QuitGame, Restart and Resume are labels. WelcomeScreen.QuitApp has its own key for a similar
	/// button.
	/// </summary>
	public static class MainMenu
	{
		public static string QuitGame => global::Client.Localisation.LocalisationManager.GetLocalisation("MainMenu/QuitGame");
		public static string Restart => global::Client.Localisation.LocalisationManager.GetLocalisation("MainMenu/Restart");
		public static string Resume => global::Client.Localisation.LocalisationManager.GetLocalisation("MainMenu/Resume");
		/// <summary>
		/// Two messages about holding a button longer, one in general and one for logging out. The
		/// time needed is not given here as a number.
		/// </summary>
		public static class Error
		{
			public static string HoldButtonLonger => global::Client.Localisation.LocalisationManager.GetLocalisation("MainMenu/Error/HoldButtonLonger");
			public static string HoldLogoutLonger => global::Client.Localisation.LocalisationManager.GetLocalisation("MainMenu/Error/HoldLogoutLonger");
		}
	}
	/// <summary>
	/// The shorter names set these apart from GameWorld.MicrophonePrompt, where both begin with I.
	/// </summary>
	public static class MicOverridePrompt
	{
		public static string DidWell => global::Client.Localisation.LocalisationManager.GetLocalisation("MicOverridePrompt/DidWell");
		public static string TryAgain => global::Client.Localisation.LocalisationManager.GetLocalisation("MicOverridePrompt/TryAgain");
	}
	/// <summary>
	/// Texts for the mini report, whose figures are counted by SessionProgressionTracker. None of
	/// the texts takes a figure as an argument.
	/// </summary>
	public static class MiniReport
	{
		public static string ContinueLearning => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/ContinueLearning");
		public static string ContinuePlayingImprove => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/ContinuePlayingImprove");
		public static string ForMoreInfo => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/ForMoreInfo");
		/// <summary>
		/// If the text names the minutes, the caller has to put them in.
		/// SessionProgressionTracker.GetTrackedMinutes gives whole minutes, rounded down.
		/// </summary>
		public static string LastMinutesMadeProgress => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/LastMinutesMadeProgress");
		public static string LearningProgress => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/LearningProgress");
		/// <summary>
		/// For a session with nothing to show. The caller tests the results, as this property does
		/// not look at them.
		/// </summary>
		public static string NoProgressionMade => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/NoProgressionMade");
		public static string ParentDashboard => global::Client.Localisation.LocalisationManager.GetLocalisation("MiniReport/ParentDashboard");
	}
	/// <summary>
	/// A class whose name is used once more for the property MyClasses.Tabs.MyClasses. That is
	/// legal because Tabs, not MyClasses, directly contains the property.
	/// </summary>
	public static class MyClasses
	{
		public static string CreateClass => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/CreateClass");
		public static string LastTaught => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/LastTaught");
		public static string NewClass => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/NewClass");
		/// <summary>
		/// The same last segment as in ClassSelect, with another first one.
		/// </summary>
		public static string NoClassAssigned => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/NoClassAssigned");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Title");
		/// <summary>
		/// AgeNotSet is here and in Misc. The keys are MyClasses/ClassRow/AgeNotSet and
		/// MyClasses/Misc/AgeNotSet, so both entries need an update if the wording changes.
		/// </summary>
		public static class ClassRow
		{
			public static string AgeNotSet => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/ClassRow/AgeNotSet");
			public static string ViewButton => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/ClassRow/ViewButton");
		}
		/// <summary>
		/// Headings of a list of classes. LessonsCompleted also exists in InspectClass, where a
		/// second form for a single lesson goes with it.
		/// </summary>
		public static class Headers
		{
			public static string LastTeacher => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Headers/LastTeacher");
			public static string LessonsCompleted => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Headers/LessonsCompleted");
			public static string LessonsScheduled => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Headers/LessonsScheduled");
		}
		public static class Misc
		{
			public static string AgeNotSet => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Misc/AgeNotSet");
		}
		/// <summary>
		/// A pair of tab labels. TeacherPlatform.Tabs has a MyClasses too, with a key of its own.
		/// </summary>
		public static class Tabs
		{
			public static string MyClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Tabs/MyClasses");
			public static string OtherClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("MyClasses/Tabs/OtherClasses");
		}
	}
	/// <summary>
	/// Has the plural as its name and the singular MyLesson as a member. A member MyLessons could
	/// not be declared directly in it.
	/// </summary>
	public static class MyLessons
	{
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Description");
		public static string Inquire => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Inquire");
		public static string MyLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/MyLesson");
		public static string NewLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/NewLesson");
		/// <summary>
		/// Returns the warning without a check. Whether a lesson is obsolete has to be known before
		/// the property is read.
		/// </summary>
		public static string ObsoleteWarning => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/ObsoleteWarning");
		public static string Preview => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Preview");
		public static string Start => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Start");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Title");
		/// <summary>
		/// Labels of commands stand beside the notifications that follow them: Delete and
		/// DeleteNotification, for example. The caller shows the second after the deed has
		/// succeeded.
		/// </summary>
		public static class Context
		{
			public static string AddNotification => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/AddNotification");
			/// <summary>
			/// One text for two deeds in a row, copying and then editing. Edit alone has its own
			/// entry.
			/// </summary>
			public static string CopyAndEdit => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/CopyAndEdit");
			public static string Delete => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/Delete");
			public static string DeleteNotification => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/DeleteNotification");
			public static string Edit => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/Edit");
			public static string RemoveNotification => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/Context/RemoveNotification");
		}
		/// <summary>
		/// The heading and the question for deleting. There are no button labels in this class, so
		/// a popup has to take them from another one.
		/// </summary>
		public static class DeletePopup
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/DeletePopup/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("MyLessons/DeletePopup/Title");
		}
	}
	/// <summary>
	/// Holds commands and settings. ChangePassword is a property here and a class at the top level;
	/// inside Options the bare name is the string.
	/// </summary>
	public static class Options
	{
		public static string AccountManagement => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/AccountManagement");
		public static string ChangeClass => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeClass");
		/// <summary>
		/// The ending Text keeps this property apart from the class ChangeLanguage in the same
		/// class. C# does not allow a property and a nested type of one name side by side.
		/// </summary>
		public static string ChangeLanguageText => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguageText");
		public static string ChangePassword => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangePassword");
		public static string Exit => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/Exit");
		public static string LogOut => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/LogOut");
		public static string ManageSchool => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ManageSchool");
		/// <summary>
		/// A state and not a command, unlike ChangeClass. The caller shows it if it has no class.
		/// </summary>
		public static string NoClassSelected => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/NoClassSelected");
		public static string Support => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/Support");
		/// <summary>
		/// Names of languages along with two texts about the change. Reading a name does not switch
		/// the language.
		/// </summary>
		public static class ChangeLanguage
		{
			/// <summary>
			/// The ten languages with a font file in FontGenerationPathHelper each have a property
			/// of the same name here. ChineseSimplified is an eleventh and has no case of its own
			/// there.
			/// </summary>
			public static string Chinese => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Chinese");
			public static string ChineseSimplified => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/ChineseSimplified");
			public static string ConfirmBlurb => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/ConfirmBlurb");
			public static string CurrentLanguage => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/CurrentLanguage");
			/// <summary>
			/// English and EnglishUs are two entries, though both use the same font file in
			/// FontGenerationPathHelper.
			/// </summary>
			public static string English => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/English");
			public static string EnglishUs => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/EnglishUs");
			public static string Japanese => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Japanese");
			public static string Korean => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Korean");
			public static string Russian => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Russian");
			public static string Spanish => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Spanish");
			public static string Thai => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Thai");
			public static string Ukrainian => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Ukrainian");
			public static string Vietnamese => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/ChangeLanguage/Vietnamese");
		}
		/// <summary>
		/// A question with its answers. The answers have keys of their own, so they can be worded
		/// to suit this question and not others.
		/// </summary>
		public static class LogoutConfirmation
		{
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/LogoutConfirmation/Body");
			public static string No => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/LogoutConfirmation/No");
			public static string Yes => global::Client.Localisation.LocalisationManager.GetLocalisation("Options/LogoutConfirmation/Yes");
		}
	}
	/// <summary>
	/// Labels for asking for a code, entering it and setting a new password.
	/// CloudCode.PasswordRecovery has the results Sent and Success and the message for a wrong
	/// code.
	/// </summary>
	public static class PasswordRecovery
	{
		public static string Code => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Code");
		public static string EnterCode => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/EnterCode");
		public static string EnterEmail => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/EnterEmail");
		/// <summary>
		/// NewPassword and NewPasswordConfirm are two fields. The comparison of both is not done
		/// here; the message for it could be taken from Common.Error.PasswordMatch.
		/// </summary>
		public static string NewPassword => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/NewPassword");
		public static string NewPasswordConfirm => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/NewPasswordConfirm");
		public static string PopupBody => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/PopupBody");
		/// <summary>
		/// For the time between sending the request and its answer. It has to be taken away by the
		/// caller when the answer arrives.
		/// </summary>
		public static string Sending => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Sending");
		public static string Submit => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Submit");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Title");
		/// <summary>
		/// One Subject stands beside two bodies, Body and BodyStudent. A mail to either kind of
		/// receiver can thus have the same subject line.
		/// </summary>
		public static class Email
		{
			public static string Subject => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Email/Subject");
			/// <summary>
			/// The last segment of the key, Html, tells the form of the text. Values that are put
			/// into HTML have to be escaped by the caller, since the property returns a plain
			/// string.
			/// </summary>
			public static class Body
			{
				public static string Html => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Email/Body/Html");
			}
			/// <summary>
			/// A separate class with the same single member as Body. The caller picks the class by
			/// the receiver and then reads Html in both cases.
			/// </summary>
			public static class BodyStudent
			{
				public static string Html => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Email/BodyStudent/Html");
			}
			public static class From
			{
				public static string Dunmarrow => global::Client.Localisation.LocalisationManager.GetLocalisation("PasswordRecovery/Email/From/Dunmarrow");
			}
		}
	}
	/// <summary>
	/// Empty but for Microphone, so each key here has three segments.
	/// </summary>
	public static class Permissions
	{
		/// <summary>
		/// The names carry a platform: IOS or PC at the end. No platform is tested here, so the
		/// caller has to ask which one it runs on before it picks a text.
		/// </summary>
		public static class Microphone
		{
			public static string ActivityRequiresMicrophoneIOS => global::Client.Localisation.LocalisationManager.GetLocalisation("Permissions/Microphone/ActivityRequiresMicrophoneIOS");
			public static string ActivityRequiresMicrophonePC => global::Client.Localisation.LocalisationManager.GetLocalisation("Permissions/Microphone/ActivityRequiresMicrophonePC");
			public static string AllowButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Permissions/Microphone/AllowButton");
			/// <summary>
			/// Written Ios with small letters, unlike ActivityRequiresMicrophoneIOS. Both spellings
			/// are part of the keys.
			/// </summary>
			public static string AllowPermissionsNowIos => global::Client.Localisation.LocalisationManager.GetLocalisation("Permissions/Microphone/AllowPermissionsNowIos");
			public static string NotNowButton => global::Client.Localisation.LocalisationManager.GetLocalisation("Permissions/Microphone/NotNowButton");
		}
	}
	/// <summary>
	/// Splits the texts by where they appear: in Screen or in an SMS.
	/// </summary>
	public static class PhoneVerification
	{
		public static class Screen
		{
			public static string PhoneNumber => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/PhoneNumber");
			/// <summary>
			/// The 6 is part of the name and of the key. It sets no length: a check of the code has
			/// to have its own number, and that should agree with the text.
			/// </summary>
			public static string PleaseEnter6DigitCode => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/PleaseEnter6DigitCode");
			public static string PleaseEnterPhoneBlurb => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/PleaseEnterPhoneBlurb");
			/// <summary>
			/// ResendCode and SendCode are separate labels for the first and for further requests.
			/// AccountLogin.Wechat.SendCode is a third key.
			/// </summary>
			public static string ResendCode => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/ResendCode");
			public static string SendCode => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/SendCode");
			public static string VerifyYourNumber => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/Screen/VerifyYourNumber");
		}
		/// <summary>
		/// Holds the body of a text message. The code to be sent is not passed to the lookup, so
		/// the sender has to put it in.
		/// </summary>
		public static class SMS
		{
			public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("PhoneVerification/SMS/Body");
		}
	}
	/// <summary>
	/// The longest keys here have four segments, as in PlayLessons/EndScreen/Buttons/GoToLibrary.
	/// </summary>
	public static class PlayLessons
	{
		public static class EndScreen
		{
			public static string FinishLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("PlayLessons/EndScreen/FinishLesson");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("PlayLessons/EndScreen/Title");
			/// <summary>
			/// Three ways to go on from the end screen. They are labels, so which are offered and
			/// where they lead is set by the caller.
			/// </summary>
			public static class Buttons
			{
				public static string GoToClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("PlayLessons/EndScreen/Buttons/GoToClasses");
				public static string GoToLibrary => global::Client.Localisation.LocalisationManager.GetLocalisation("PlayLessons/EndScreen/Buttons/GoToLibrary");
				public static string ViewCurriculum => global::Client.Localisation.LocalisationManager.GetLocalisation("PlayLessons/EndScreen/Buttons/ViewCurriculum");
			}
		}
	}
	/// <summary>
	/// Texts for a list of things to do first. The list itself is not included.
	/// </summary>
	public static class PrerequisitePopup
	{
		/// <summary>
		/// For a list that is cut short. The number left over is not passed in; the caller works it
		/// out, for example 7 items with 5 shown leave 2, and adds it if the text has room for it.
		/// </summary>
		public static string AndMore => global::Client.Localisation.LocalisationManager.GetLocalisation("PrerequisitePopup/AndMore");
		public static string Body => global::Client.Localisation.LocalisationManager.GetLocalisation("PrerequisitePopup/Body");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("PrerequisitePopup/Title");
	}
	/// <summary>
	/// The top-level class, with its own Title and four classes below it. In Dashboard this name
	/// means another class.
	/// </summary>
	public static class Progression
	{
		public static string FastTrack => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/FastTrack");
		/// <summary>
		/// Play is a property in this class and also in Activity.ByeByeSong. The two keys have
		/// nothing in common but the last segment.
		/// </summary>
		public static string Play => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Play");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Title");
		/// <summary>
		/// AllTime and Past7Days name two periods. The days are not counted here: the 7 is part of
		/// the name, so the caller's filter has to cover the same span as the text.
		/// </summary>
		public static class Exposure
		{
			public static string AllTime => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/AllTime");
			public static string Past7Days => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Past7Days");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Title");
			/// <summary>
			/// The five skills are classes, each with a Title. English has a Description and
			/// OfExposure besides, so code that handles all five alike can rely on Title alone.
			/// </summary>
			public static class Skills
			{
				public static class English
				{
					public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/English/Description");
					/// <summary>
					/// English has no counterpart in Strengths, where the other four skills are
					/// properties.
					/// </summary>
					public static string OfExposure => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/English/OfExposure");
					public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/English/Title");
				}
				/// <summary>
				/// A class here and a property in Strengths: Skills.Listening.Title is a string,
				/// and so is Strengths.Listening.
				/// </summary>
				public static class Listening
				{
					public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/Listening/Title");
				}
				public static class Reading
				{
					public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/Reading/Title");
				}
				public static class Speaking
				{
					public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/Speaking/Title");
				}
				public static class Writing
				{
					public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Exposure/Skills/Writing/Title");
				}
			}
		}
		/// <summary>
		/// Inside Progression this class hides nothing else, as Activity.GrowthMindset lies in
		/// another branch and always needs its own path.
		/// </summary>
		public static class GrowthMindset
		{
			public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/GrowthMindset/Description");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/GrowthMindset/Title");
		}
		/// <summary>
		/// Complete, Hours and UpNext are labels. The hours have to be added by the caller, and the
		/// form of the word may depend on the number.
		/// </summary>
		public static class Learning
		{
			public static string Complete => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Learning/Complete");
			public static string Hours => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Learning/Hours");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Learning/Title");
			public static string UpNext => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Learning/UpNext");
		}
		/// <summary>
		/// Four skills and two ratings are in one class: NeedsPractice and Proficient say how good,
		/// the others say at what. A caller needs one of each kind for a full statement.
		/// </summary>
		public static class Strengths
		{
			public static string Listening => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Listening");
			public static string NeedsPractice => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/NeedsPractice");
			public static string Proficient => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Proficient");
			public static string Reading => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Reading");
			public static string Speaking => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Speaking");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Title");
			public static string Writing => global::Client.Localisation.LocalisationManager.GetLocalisation("Progression/Strengths/Writing");
		}
	}
	/// <summary>
	/// Two reports with separate texts. Names such as Title, Unit or Vocabulary have to be taken
	/// from the class of the report that is being made.
	/// </summary>
	public static class Reports
	{
		/// <summary>
		/// Skills, headings and recommendations are together in one flat class. The key says
		/// nothing about the section of the report, so the layout is up to the caller.
		/// </summary>
		public static class ClassReport
		{
			public static string ActivitiesThisWeekHeading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/ActivitiesThisWeekHeading");
			public static string ContentHeading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/ContentHeading");
			public static string Listening => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Listening");
			/// <summary>
			/// For a report on a time without lessons. The caller has to test for this before it
			/// writes the sections.
			/// </summary>
			public static string NoLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/NoLessons");
			public static string Overall => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Overall");
			public static string Overview => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Overview");
			public static string Reading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Reading");
			public static string RecomendationHeading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecomendationHeading");
			/// <summary>
			/// Five recommendations are numbered from 1 to 5 and have no common array. A caller
			/// that counts from 0 has to add 1 before it matches a number to a property.
			/// </summary>
			public static string RecommendationBody1 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecommendationBody1");
			public static string RecommendationBody2 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecommendationBody2");
			public static string RecommendationBody3 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecommendationBody3");
			public static string RecommendationBody4 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecommendationBody4");
			public static string RecommendationBody5 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/RecommendationBody5");
			public static string Speaking => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Speaking");
			public static string Spelling => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Spelling");
			public static string Structure => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Structure");
			/// <summary>
			/// StudentHeading, ContentHeading and WeakestHeading name sections. They do not depend
			/// on whether there is any content below them.
			/// </summary>
			public static string StudentHeading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/StudentHeading");
			public static string ThisWeek => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/ThisWeek");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Title");
			/// <summary>
			/// A label without a value. The time is formatted and added by the caller.
			/// </summary>
			public static string TotalTime => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/TotalTime");
			public static string UnitProgression => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/UnitProgression");
			public static string Vocabulary => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Vocabulary");
			public static string WeakestHeading => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/WeakestHeading");
			public static string WordMastery => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/WordMastery");
			public static string WorldVisits => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/WorldVisits");
			public static string Writing => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ClassReport/Writing");
		}
		/// <summary>
		/// Words and whole texts for a report to parents, all at one level. Single words are joined
		/// to sentences by the caller, so check the result in each language when one of them
		/// changes.
		/// </summary>
		public static class ParentReport
		{
			/// <summary>
			/// A joining word with its own key. Lists put together with it follow the order that
			/// the caller gives them.
			/// </summary>
			public static string And => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/And");
			public static string ArtsandCrafts => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/ArtsandCrafts");
			public static string Classroom => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Classroom");
			public static string CommunicationActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/CommunicationActivities");
			public static string Days => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Days");
			/// <summary>
			/// The days of the week are spread through this class, as the members are sorted by
			/// name: Friday comes first and Wednesday last. Use DayOfWeek for the order and map
			/// each day to its property.
			/// </summary>
			public static string Friday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Friday");
			public static string Games => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Games");
			public static string HomePlayActivity => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/HomePlayActivity");
			public static string LanguageTip => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/LanguageTip");
			public static string LearningContent => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/LearningContent");
			public static string Length => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Length");
			public static string Lesson => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Lesson");
			/// <summary>
			/// The number belongs to the name. There is no LessonDescription2 in this class, so a
			/// count upwards from it finds nothing.
			/// </summary>
			public static string LessonDescription1 => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/LessonDescription1");
			/// <summary>
			/// LessonNumber is a text and not an int. The number itself has to come from the
			/// caller.
			/// </summary>
			public static string LessonNumber => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/LessonNumber");
			public static string ListeningGame => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/ListeningGame");
			/// <summary>
			/// Days, Minutes and Length are words to go with figures. There is one form each, so
			/// there is no choice between one and many here.
			/// </summary>
			public static string Minutes => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Minutes");
			public static string Monday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Monday");
			public static string Phonics => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Phonics");
			public static string PhonicsWorksheet => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/PhonicsWorksheet");
			public static string QuickActivities => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/QuickActivities");
			/// <summary>
			/// ListeningGame, ReadingGame and SpeakingGame are for three skills. There is no such
			/// entry for writing in this class.
			/// </summary>
			public static string ReadingGame => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/ReadingGame");
			public static string Recomendation => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Recomendation");
			public static string RightAnswers => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/RightAnswers");
			public static string Saturday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Saturday");
			public static string Song => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Song");
			public static string SpeakingGame => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/SpeakingGame");
			public static string Storybook => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Storybook");
			public static string Structures => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Structures");
			public static string Sunday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Sunday");
			public static string Thursday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Thursday");
			public static string Time => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Time");
			public static string TipBody => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/TipBody");
			public static string TipGame => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/TipGame");
			public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Title");
			public static string Tuesday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Tuesday");
			/// <summary>
			/// Unit and Units are two entries for one and for more. The caller compares its count
			/// with 1 and reads the one that fits.
			/// </summary>
			public static string Unit => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Unit");
			public static string Units => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Units");
			public static string Vocabulary => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Vocabulary");
			public static string Wednesday => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Wednesday");
			public static string WeeklyOverview => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/WeeklyOverview");
			public static string WellRounded => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/WellRounded");
			public static string Worksheets => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/Worksheets");
			public static string WrenfoldLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/WrenfoldLessons");
			public static string WrenfoldWorld => global::Client.Localisation.LocalisationManager.GetLocalisation("Reports/ParentReport/WrenfoldWorld");
		}
	}
	public static class ResorceLinks
	{
		public static string Worksheets => global::Client.Localisation.LocalisationManager.GetLocalisation("ResorceLinks/Worksheets");
	}
	/// <summary>
	/// ActivityResources and UnitResources have twins in Resources. The keys differ in the first
	/// segment alone, so take care which class is named.
	/// </summary>
	public static class ResourceLinks
	{
		public static string ActivityResources => global::Client.Localisation.LocalisationManager.GetLocalisation("ResourceLinks/ActivityResources");
		public static string UnitResources => global::Client.Localisation.LocalisationManager.GetLocalisation("ResourceLinks/UnitResources");
	}
	/// <summary>
	/// Flashcards have three entries, one for the download and one each for phonics and vocabulary.
	/// The resource texts beside them are labels as well and hold no path or file.
	/// </summary>
	public static class Resources
	{
		public static string ActivityResources => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/ActivityResources");
		public static string DownloadFlashcards => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/DownloadFlashcards");
		public static string PhonicsFlashcards => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/PhonicsFlashcards");
		public static string TableTimeResources => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/TableTimeResources");
		public static string UnitResources => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/UnitResources");
		public static string VocabFlashcards => global::Client.Localisation.LocalisationManager.GetLocalisation("Resources/VocabFlashcards");
	}
	/// <summary>
	/// The two messages at this level are about limits on classes and students. The limits are not
	/// given as numbers, and the counting is done by the caller.
	/// </summary>
	public static class Restriction
	{
		public static string CannotCreateMoreClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("Restriction/CannotCreateMoreClasses");
		public static string CannotCreateMoreStudents => global::Client.Localisation.LocalisationManager.GetLocalisation("Restriction/CannotCreateMoreStudents");
		/// <summary>
		/// TeacherPlatform and World each refuse the wrong kind of user: the first asks for a
		/// teacher, the second for a student. The role is checked by the caller; these are just the
		/// messages.
		/// </summary>
		public static class TeacherPlatform
		{
			public static class Error
			{
				public static string MustBeTeacher => global::Client.Localisation.LocalisationManager.GetLocalisation("Restriction/TeacherPlatform/Error/MustBeTeacher");
			}
		}
		public static class World
		{
			public static class Error
			{
				public static string MustBeStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("Restriction/World/Error/MustBeStudent");
			}
		}
	}
	/// <summary>
	/// Both members repeat the class name with an ending. A plain RollCall could not be declared in
	/// a class of that name.
	/// </summary>
	public static class RollCall
	{
		public static string RollCallText => global::Client.Localisation.LocalisationManager.GetLocalisation("RollCall/RollCallText");
		public static string RollCallTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("RollCall/RollCallTitle");
	}
	/// <summary>
	/// CurriculumLanguage and UILanguage are two settings with two labels. The texts of this class
	/// follow the current language of the interface, as the summary of Strings says.
	/// </summary>
	public static class Settings
	{
		public static string CurriculumLanguage => global::Client.Localisation.LocalisationManager.GetLocalisation("Settings/CurriculumLanguage");
		public static string MindfulBreathing => global::Client.Localisation.LocalisationManager.GetLocalisation("Settings/MindfulBreathing");
		public static string RollCall => global::Client.Localisation.LocalisationManager.GetLocalisation("Settings/RollCall");
		public static string UILanguage => global::Client.Localisation.LocalisationManager.GetLocalisation("Settings/UILanguage");
		/// <summary>
		/// A string from the same lookup as the rest, so it can differ from one language to
		/// another.
		/// </summary>
		public static string Website => global::Client.Localisation.LocalisationManager.GetLocalisation("Settings/Website");
	}
	/// <summary>
	/// One class for each part of the setup. Header is a class of its own here, but in
	/// CurriculumLanguage and Region it is a property.
	/// </summary>
	public static class SetupFlow
	{
		/// <summary>
		/// There are four headers: a default and three for regions. No region is tested and no
		/// fallback is made here, so the caller has to name DefaultHeader for each region without
		/// its own.
		/// </summary>
		public static class Auth
		{
			public static string DefaultHeader => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/DefaultHeader");
			public static string JapanRegionHeader => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/JapanRegionHeader");
			/// <summary>
			/// OfflineLoginText and OnlineLoginText are for two states of the connection, which the
			/// caller has to know.
			/// </summary>
			public static string OfflineLoginText => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/OfflineLoginText");
			public static string OnlineLoginText => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/OnlineLoginText");
			public static string RussiaUkraineAuthHeader => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/RussiaUkraineAuthHeader");
			public static string SignInError => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/SignInError");
			public static string ThaiRegionHeader => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Auth/ThaiRegionHeader");
		}
		/// <summary>
		/// Inside SetupFlow the bare name Common means this class with its two members. The larger
		/// one is reached as Strings.Common.
		/// </summary>
		public static class Common
		{
			public static string Back => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Common/Back");
			public static string Continue => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Common/Continue");
		}
		/// <summary>
		/// Settings.CurriculumLanguage is a string, but this is a class, and its text is in Header.
		/// </summary>
		public static class CurriculumLanguage
		{
			public static string Header => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/CurriculumLanguage/Header");
		}
		/// <summary>
		/// Inside this class Header means the class. The Header properties of CurriculumLanguage
		/// and Region are not reached from here without their class name.
		/// </summary>
		public static class Header
		{
			public static string MomentsAway => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Header/MomentsAway");
			public static string Welcome => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Header/Welcome");
		}
		/// <summary>
		/// Has the name of the enum Language that is used in other code. Inside SetupFlow the class
		/// hides the enum, so the enum would have to be written with its namespace.
		/// </summary>
		public static class Language
		{
			public static string Prompt => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Language/Prompt");
		}
		/// <summary>
		/// Error is a single text here and not a class as in most other branches. Offer.Error can
		/// therefore be used as a string directly.
		/// </summary>
		public static class Offer
		{
			public static string Error => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Offer/Error");
			public static string Message => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Offer/Message");
			public static string Send => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Offer/Send");
		}
		public static class Region
		{
			public static string Header => global::Client.Localisation.LocalisationManager.GetLocalisation("SetupFlow/Region/Header");
		}
	}
	/// <summary>
	/// Labels for the entries of a bar. Library and Profile are strings here; where they lead is
	/// set by the caller.
	/// </summary>
	public static class SideBar
	{
		public static string Library => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/Library");
		public static string ManageClass => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/ManageClass");
		public static string OneTouchStart => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/OneTouchStart");
		public static string Profile => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/Profile");
		public static string Teach => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/Teach");
		public static string WrenfoldTab => global::Client.Localisation.LocalisationManager.GetLocalisation("SideBar/WrenfoldTab");
	}
	/// <summary>
	/// Welcome and WelcomeBack are two greetings. The caller knows whether the user has been here
	/// before and picks one.
	/// </summary>
	public static class SplashLogin
	{
		public static string AssetBundles => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/AssetBundles");
		public static string Guest => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/Guest");
		public static string Loading => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/Loading");
		public static string SignUp => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/SignUp");
		public static string Welcome => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/Welcome");
		public static string WelcomeBack => global::Client.Localisation.LocalisationManager.GetLocalisation("SplashLogin/WelcomeBack");
	}
	/// <summary>
	/// Logout is one word with a small o, while Options.LogOut has a capital O. They are different
	/// names and different keys.
	/// </summary>
	public static class StudentSelect
	{
		public static string AddNewStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("StudentSelect/AddNewStudent");
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("StudentSelect/Description");
		public static string Logout => global::Client.Localisation.LocalisationManager.GetLocalisation("StudentSelect/Logout");
		/// <summary>
		/// SelectStudent and Title are separate, so the heading and the prompt do not have to be
		/// the same.
		/// </summary>
		public static string SelectStudent => global::Client.Localisation.LocalisationManager.GetLocalisation("StudentSelect/SelectStudent");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("StudentSelect/Title");
	}
	/// <summary>
	/// Inside Restriction this name means the nested class there, so these texts need
	/// Strings.TeacherPlatform in that place.
	/// </summary>
	public static class TeacherPlatform
	{
		public static string Duration => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Duration");
		public static string Home => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Home");
		public static string LessonCardTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/LessonCardTitle");
		/// <summary>
		/// A label or pattern without the age itself, which is not passed to the lookup.
		/// </summary>
		public static string StudentAge => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/StudentAge");
		public static string Welcome => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Welcome");
		public static class ClassroomAtHome
		{
			public static string CourseTitle => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/ClassroomAtHome/CourseTitle");
		}
		/// <summary>
		/// A second Welcome for a user without a name. The caller tests the name first: if it is
		/// missing it reads Nameless.Welcome, otherwise TeacherPlatform.Welcome, and no switch
		/// between them is made here.
		/// </summary>
		public static class Nameless
		{
			public static string Welcome => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Nameless/Welcome");
		}
		/// <summary>
		/// MyClasses and MyLessons are properties here and classes at the top level. Inside Tabs
		/// the classes have to be written with Strings in front.
		/// </summary>
		public static class Tabs
		{
			public static string MyClasses => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Tabs/MyClasses");
			public static string MyLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Tabs/MyLessons");
			public static string Settings => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Tabs/Settings");
			public static string SupportAndResources => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Tabs/SupportAndResources");
			public static string WrenfoldLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("TeacherPlatform/Tabs/WrenfoldLessons");
		}
	}
	public static class TestKey
	{
		public static string PleaseIgnore => global::Client.Localisation.LocalisationManager.GetLocalisation("TestKey/PleaseIgnore");
	}
	/// <summary>
	/// A class for one unit with a single text. Units, right below, is a different class for the
	/// overview of several.
	/// </summary>
	public static class Unit
	{
		public static string LearningOutcomes => global::Client.Localisation.LocalisationManager.GetLocalisation("Unit/LearningOutcomes");
	}
	/// <summary>
	/// LessonCount gives the text and not the count. The caller has the number and adds it.
	/// </summary>
	public static class Units
	{
		public static string LessonCount => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/LessonCount");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/Title");
		/// <summary>
		/// Hides the top-level Curriculum class inside Units.
		/// </summary>
		public static class Curriculum
		{
			public static string BlendedLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/Curriculum/BlendedLessons");
			public static string DigitalLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/Curriculum/DigitalLessons");
			public static string Level => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/Curriculum/Level");
			/// <summary>
			/// Allowed although an outer class is called Units too: the rule against equal names
			/// looks at the class directly around a member, and that is Curriculum.
			/// </summary>
			public static string Units => global::Client.Localisation.LocalisationManager.GetLocalisation("Units/Curriculum/Units");
		}
	}
	/// <summary>
	/// Title and TitleRequired are for two cases. If the update is required, the caller reads the
	/// second and has to leave out SkipButton itself, as nothing here links the two.
	/// </summary>
	public static class UpdateClientPopup
	{
		public static string Instruction => global::Client.Localisation.LocalisationManager.GetLocalisation("UpdateClientPopup/Instruction");
		public static string SkipButton => global::Client.Localisation.LocalisationManager.GetLocalisation("UpdateClientPopup/SkipButton");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("UpdateClientPopup/Title");
		public static string TitleRequired => global::Client.Localisation.LocalisationManager.GetLocalisation("UpdateClientPopup/TitleRequired");
		public static string Update => global::Client.Localisation.LocalisationManager.GetLocalisation("UpdateClientPopup/Update");
	}
	/// <summary>
	/// Buttons for different users stand side by side, and none of them checks who is signed in.
	/// </summary>
	public static class WelcomeScreen
	{
		public static string EnterGameWorld => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/EnterGameWorld");
		/// <summary>
		/// Explains a button that is still closed. The condition for opening it is tested by the
		/// caller.
		/// </summary>
		public static string FinishLJToUnlock => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/FinishLJToUnlock");
		public static string IAmAParent => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/IAmAParent");
		/// <summary>
		/// A property with the name of the top-level class LearningJourney. Inside WelcomeScreen
		/// the bare name is this string.
		/// </summary>
		public static string LearningJourney => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/LearningJourney");
		public static string QuitApp => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/QuitApp");
		public static string ReinforceClassroom => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/ReinforceClassroom");
		public static string ViewLibraryAndReports => global::Client.Localisation.LocalisationManager.GetLocalisation("WelcomeScreen/ViewLibraryAndReports");
	}
	/// <summary>
	/// Title and Description are for the whole list, and WrenfoldLesson is the singular for one
	/// entry. MyLessons is built in the same way, with MyLesson.
	/// </summary>
	public static class WrenfoldLessons
	{
		public static string Description => global::Client.Localisation.LocalisationManager.GetLocalisation("WrenfoldLessons/Description");
		public static string Title => global::Client.Localisation.LocalisationManager.GetLocalisation("WrenfoldLessons/Title");
		public static string WrenfoldLesson => global::Client.Localisation.LocalisationManager.GetLocalisation("WrenfoldLessons/WrenfoldLesson");
		/// <summary>
		/// AddMyLessons and RemoveMyLessons are opposite commands. The caller shows the first if
		/// the lesson is not yet in the list and the second if it is; the notifications for both
		/// are in MyLessons.Context.
		/// </summary>
		public static class Context
		{
			public static string AddMyLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("WrenfoldLessons/Context/AddMyLessons");
			public static string RemoveMyLessons => global::Client.Localisation.LocalisationManager.GetLocalisation("WrenfoldLessons/Context/RemoveMyLessons");
		}
	}
}
