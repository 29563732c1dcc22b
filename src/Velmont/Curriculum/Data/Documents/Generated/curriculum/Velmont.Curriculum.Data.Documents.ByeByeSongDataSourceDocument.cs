///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ByeByeSongDataSourceDocument.cs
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

[SerializationName("ByeByeSongDataSource")]
[Description("A data source used for the activity Bye Bye Song")]
[DocumentCollection("DataSources")]
public partial class ByeByeSongDataSourceDocument : CurriculumDocument<ByeByeSongDataSourceDocument>
{
	/// <summary>
	/// Long applies when the JSON omits the property, because the deserializer leaves an absent
	/// property at its initial value. The property has the same name as its type; C# allows this
	/// and reads ByeByeSongType.Long in the initializer as a member of the type, so no
	/// qualification is needed.
	/// </summary>
	[Description("In what way is the Bye Bye Song presented to the user.")]
	public ByeByeSongType ByeByeSongType { get; set; } = ByeByeSongType.Long;
	
}
