///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SentenceDocument.cs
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

[SerializationName("Sentence")]
[Description("A raw sentence, this is primarily used for Language Revision which is being phased out")]
public partial class SentenceDocument : CurriculumDocument<SentenceDocument>
{
	/// <summary>
	/// Null until assigned, unlike the display names that start as empty objects. It uses
	/// TeachingTranslatable, so the text varies by the language being taught, not by the user's
	/// interface language. LanguageRevisionDataSourceDocument links here for both its question and
	/// its responses.
	/// </summary>
	[Description("The raw text which is translatable across teaching languages\n not any sentence will work here, it must be parsable to assets")]
	public TeachingTranslatable<string>? SentenceText { get; set; }
	
}
