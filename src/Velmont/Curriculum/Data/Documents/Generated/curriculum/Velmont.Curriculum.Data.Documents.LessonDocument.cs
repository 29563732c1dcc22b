///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LessonDocument.cs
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

[SerializationName("Lesson")]
[Description("Lessons contain a collection of LessonEntries which are activities tied to data sources.\nLessons also contain teacher information")]
public partial class LessonDocument : CurriculumDocument<LessonDocument>
{
	/// <summary>
	/// Order sets the position in the written JSON, lowest first. Json.NET treats a property with
	/// no Order as -1, so such properties come before this one.
	/// </summary>
	[Description("The name displayed to the end user")]
	[JsonProperty(Order = 1)]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Held separately from DisplayName and not computed from it, so a rename has to be made in
	/// both.
	/// </summary>
	[Description("The long version of the display name which usually contains the level name or course name")]
	[JsonProperty(Order = 2)]
	public Translatable<string> FullDisplayName { get; set; } = new();
	
	[Description("A description of the content taught in this lesson")]
	[JsonProperty(Order = 3)]
	public Translatable<string> LanguageFocus { get; set; } = new();
	
	/// <summary>
	/// Has the highest Order here, 7, so the entries are written after the lesson's descriptive
	/// texts. It starts empty rather than null.
	/// </summary>
	[Description("The activity-datasource combos attached to this lesson, this is what will be seen DURING a lesson")]
	[Required]
	[JsonProperty(Order = 7)]
	public List<LessonEntry> LessonEntries { get; set; } = new();
	
	/// <summary>
	/// Written after Materials, since 5 follows 4, although it is declared first; declaration order
	/// does not decide the JSON layout.
	/// </summary>
	[Description("The objective of this lesson")]
	[JsonProperty(Order = 5)]
	public Translatable<string> LessonObjective { get; set; } = new();
	
	[Description("Materials required by the class/teacher for this lesson")]
	[JsonProperty(Order = 4)]
	public Translatable<string> Materials { get; set; } = new();
	
	/// <summary>
	/// Order 6 puts it between LessonObjective and LessonEntries. A new property needs an Order
	/// chosen against the existing 1 to 7.
	/// </summary>
	[Description("Any instructions which pertain to reading or teaching through the storybook")]
	[JsonProperty(Order = 6)]
	public Translatable<string> StoryInstructions { get; set; } = new();
	
}
