///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ClozeStructureDocument.cs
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

[SerializationName("ClozeStructure")]
[Description("Cloze structures are used primarily for the fire works game and maybe more later\nIt is very similar to a regular structure but includes distraction words")]
public partial class ClozeStructureDocument : CurriculumDocument<ClozeStructureDocument>
{
	/// <summary>
	/// The positions refer to the text behind Structure, so a change to the words there can move
	/// the gap to another word. The range is not checked here, and the list is null until set.
	/// </summary>
	[Description("The index of the words in the structure that will be replaced/hidden")]
	public List<int>? ClozeIndices { get; set; }
	
	/// <summary>
	/// Plain strings and not links to word documents, so they need no registered word and are not
	/// looked up by id.
	/// </summary>
	[Description("The words that may appear in activities as distractions")]
	public List<string>? DistractionWords { get; set; }
	
	/// <summary>
	/// This document holds no sentence text of its own, so ClozeIndices can be applied only after
	/// this link has been resolved.
	/// </summary>
	[Description("The structure we are referencing")]
	public DocumentLink<StructureDocument>? Structure { get; set; }
	
}
