///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.WordWithPhonic.cs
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

public partial class WordWithPhonic
{
	/// <summary>
	/// Counts towards equality and the hash code, so do not change it while the pair is in a
	/// HashSet or is a dictionary key: the lookup would miss it.
	/// </summary>
	public DocumentLink<CurriculumWordDocument>? Word { get; set; }
	
	/// <summary>
	/// Compared as well, so the same word with another phonic is a different pair.
	/// </summary>
	public DocumentLink<PhonicDocument>? Phonic { get; set; }
	
}
