///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.LevelDocument.cs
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

[SerializationName("Level")]
[Description("A level can contain either more sub levels or contain lessons")]
public partial class LevelDocument : CurriculumDocument<LevelDocument>
{
	[Description("The display name the end user will see")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Created with the document, as DisplayName is, so an untouched level has an empty summary
	/// object rather than null.
	/// </summary>
	[Description("The summary of this level")]
	public Translatable<string> BookGuideSummary { get; set; } = new();
	
	/// <summary>
	/// Optional: null means that no icon was linked.
	/// </summary>
	[Description("The icon which will represent this level")]
	public DocumentLink<IconDocument>? Icon { get; set; }
	
	/// <summary>
	/// Only the convention in the description keeps this and SubLevels exclusive; the setters
	/// accept both. Null and empty both mean that there are no lessons here.
	/// </summary>
	[Description("The lessons this level contains, should be empty if this level contains sublevels")]
	public List<DocumentLink<LessonDocument>>? Lessons { get; set; }
	
	/// <summary>
	/// Links back to this same type, so levels form a tree of any depth. Code that walks it should
	/// recurse here and read Lessons at the leaves.
	/// </summary>
	[Description("The sub levels this level contains, should be empty if this level contains lessons")]
	public List<DocumentLink<LevelDocument>>? SubLevels { get; set; }
	
}
