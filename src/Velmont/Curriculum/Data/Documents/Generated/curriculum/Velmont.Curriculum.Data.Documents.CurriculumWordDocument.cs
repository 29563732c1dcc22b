///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.CurriculumWordDocument.cs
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

[SerializationName("Word")]
[Description("A single word used in our curriculum, a CurriculumWord is always a teachable vocab item")]
public partial class CurriculumWordDocument : CurriculumDocument<CurriculumWordDocument>
{
	/// <summary>
	/// Noun applies when the JSON omits the property, so a word of another kind must state it.
	/// </summary>
	[Description("What part of speech this word is related to")]
	public PartOfSpeech PartOfSpeech { get; set; } = PartOfSpeech.Noun;
	
	[Description("The phonics that comprise this word")]
	[Required]
	public TeachingTranslatable<List<DocumentLink<PhonicDocument>>> Phonics { get; set; } = new();
	
	/// <summary>
	/// A link and not a nested document, so the plural is a word with its own id, and two words can
	/// refer to each other without endless nesting. Null if there is none.
	/// </summary>
	[Description("The plural version of this word, if any.")]
	public DocumentLink<CurriculumWordDocument>? Plural { get; set; }
	
	/// <summary>
	/// Works in one direction only: adding word B to the list of word A does not add A to the list
	/// of B.
	/// </summary>
	[Description("Words that are related to this one in some way")]
	public List<DocumentLink<CurriculumWordDocument>> RelatedWords { get; set; } = new();
	
	[Description("The raw text of this word, translatable between teaching languages")]
	public TeachingTranslatable<string> Text { get; set; } = new();
	
	/// <summary>
	/// Leaves out the id that the base class appends. A null Name gives an empty string, not null,
	/// because interpolation renders null as empty text.
	/// </summary>
	public override string? ToString() => $"{Name}";
}
