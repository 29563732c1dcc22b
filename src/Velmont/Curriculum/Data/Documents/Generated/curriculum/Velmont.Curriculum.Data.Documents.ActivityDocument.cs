///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ActivityDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("Activity")]
[Description("Details an activity which can run in the classroom")]
public partial class ActivityDocument : CurriculumDocument<ActivityDocument>
{
	[Description("Whether this is a digital activity or not")]
	public bool IsDigitalActivity { get; set; } = false;
	
	/// <summary>
	/// Nullable because WordList has the value 0: null, the initial state, stays distinct from a
	/// request for a word list.
	/// </summary>
	[Description("Does this activity require a data source?")]
	public ActivityDataSourceType? RequiredDataSource { get; set; }
	
	[Description("This should be set by a programmer and is referenced directly by code")]
	public string? CodeSafeActivityName { get; set; }
	
	/// <summary>
	/// Starts as an empty Translatable, as do the three texts below, so a document whose JSON omits
	/// the property does not end up with null here.
	/// </summary>
	[Description("The display name as it appears in the app")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	[Description("The aim of this activity")]
	public Translatable<string> Aim { get; set; } = new();
	
	[Description("The instructions for the teacher")]
	public Translatable<string> Instructions { get; set; } = new();
	
	[Description("Physical materials required by the teacher")]
	public Translatable<string> Materials { get; set; } = new();
	
	/// <summary>
	/// Null until set. The link holds only the icon's id, so the icon document must be registered
	/// before Get can return it; an unknown id is logged and gives null.
	/// </summary>
	[Description("The image displayed for this activity during a lesson")]
	public DocumentLink<IconDocument>? LessonImage { get; set; }
	
	/// <summary>
	/// Despite the attribute, the type is nullable and there is no initial value, so a newly
	/// created activity has a null icon and readers must allow for that.
	/// </summary>
	[Description("The icon used in the app")]
	[Required]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
}
