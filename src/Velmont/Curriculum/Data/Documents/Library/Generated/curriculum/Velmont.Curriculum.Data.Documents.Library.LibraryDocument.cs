///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.Library.LibraryDocument.cs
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

namespace Velmont.Curriculum.Data.Documents.Library;

[SerializationName("Library")]
[Description("The default layout of the library")]
public partial class LibraryDocument : CurriculumDocument<LibraryDocument>
{
	/// <summary>
	/// Holds only the top level; deeper categories are reached through the SubCategories of each
	/// one. The list order is the authors' order. It starts empty, so a library without categories
	/// can be looped over without a null check, but each link must still be resolved.
	/// </summary>
	[Description("The categories which will populate the category selection section to access the library")]
	public List<DocumentLink<LibraryCategoryDocument>> Categories { get; set; } = new();
	
}
