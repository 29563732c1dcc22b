///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SubWeek.cs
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

public partial class SubWeek
{
	/// <summary>
	/// Starts empty, and the list keeps the order in which blocks are added. Each block in turn
	/// links to lesson templates.
	/// </summary>
	[Description("The lesson blocks comprising this sub week")]
	public List<DocumentLink<LessonBlockDocument>> LessonBlocks { get; set; } = new();
	
	/// <summary>
	/// A single link, so all blocks in this sub week draw on one subject. Null until set; check it
	/// before populating blocks.
	/// </summary>
	[Description("The subjects used to decide how the lesson blocks in this subweek get populated")]
	public DocumentLink<SubjectDocument>? Subject { get; set; }
	
}
